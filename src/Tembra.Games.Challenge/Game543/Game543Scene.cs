/*
 * Stages questions about the senses around a moon creature with fading antennas. Suits filters the
 * rounds, and Build makes the creature, hangs the antennas on it and gives them to the controller,
 * which does the fading. The antennas are faded out before the first question, and the solved
 * rounds signal the fade back in. The controller also supplies the way in which the options are
 * revealed.
 */
using Tembra.Games.Kit.Pieces;

namespace Tembra.Games.Challenge.Game543;

/// <summary>
/// A moon creature draws its antennas in to listen, and they come out again once it has understood something.
/// </summary>
public sealed class Game543Scene() : ChallengeScene(543, Setting.Moon, new Senses(level: 2))
{
    private const int Antennas = 3;
    private static readonly Vector2 Feet = new(-3, -1.25f);

    public override Sprite Icon => Monsters.Of(Hue.Green, hasHorns: false);

    protected override Line Story =>
        new("Our moon friend wants to learn about us!", "¡Nuestro amigo de la luna quiere conocernos!");

    /// <summary>The last question is about our eyes, so that all five senses come up.</summary>
    protected override bool Suits(Round round, int challenge) =>
        round.Right[0].Value.Equals(Pictures.Eye) == (challenge == RoundCount);

    protected override void Build(Stage stage)
    {
        // The body is the icon itself, drawn without horns because the antennas are separate
        // props. As its children, they move along when it breathes or hops.
        var creature = stage.Prop(Icon, Feet).Animated(Motions.Breathe);
        var game = stage.Controller(
            new Game_543_Challenge_Controller
            {
                anttena =
                [
                    .. Enumerable
                        .Range(0, Antennas)
                        .Select(number =>
                            stage.Prop(
                                Creatures.Antenna(number),
                                Feet + Vector2.UnitY * 1.7f,
                                parent: creature,
                                order: -1
                            )
                        ),
                ],
            }
        );
        stage.RevealOptions = game.FadeInAllOptions;
        stage.Subjects(new() { On = Holders.SpeechBubble, Area = new(new(-1, 0.7f), new(3.6f, 3.9f)) });
        stage.Options(
            new()
            {
                Count = 4,
                OnHue = FrameProps.Porthole,
                Layout = Layout.Ground(-3.7f),
            }
        );
        // An answer that was right in several rounds appears only once here.
        stage.Reunites(
            stage.Rounds.DistinctBy(round => round.Right.Choice.Value).Select(round => round.Answer),
            level: -3.6f,
            size: 1.8f
        );
        stage.Rounds[0].Question.Before.Signal(game.AnttenaFadeOut).Sound(Sounds.SlideDown);
        stage
            .Every(round => round.Solved.Story)
            .Signal(game.AnttenaFadeIn)
            .Play(creature, Motions.Hop)
            .Sound(Sounds.Boing);
    }
}
