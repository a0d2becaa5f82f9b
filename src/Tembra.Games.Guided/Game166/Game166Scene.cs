/*
 * Builds a game in two phases that share one controller. MeetFirst takes groups of planets, made
 * by Planets from the rounds, for the child to tap and hear; the rounds then ask for the same
 * numbers with two planets to choose from. Each solved round earns a flag on its own heap of dust,
 * and at the end the answers are shown together.
 */
using Tembra.Art.Sketching;
using Tembra.Games.Sets.Meetings;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Guided.Game166;

/// <summary>
/// On the moon, the child meets the numbers on the planets and then finds them, planting a flag for each.
/// </summary>
public sealed class Game166Scene() : GuidedScene(166, Setting.Moon, new NumeralNames(level: 3))
{
    /// <summary>
    /// Chunk lets the last group be smaller: five rounds make groups of three and two.
    /// </summary>
    private const int NumbersInAStep = 3;

    /// <summary>A heap that holds a flag up, or will.</summary>
    private static readonly Sprite MoonDust = Drawn.Sprite(
        "heap of moon dust",
        s =>
        {
            // Painted from back to front: the shadow, the heap, then two spots on it.
            s.Shadow(0, 12, 46);
            s.Bold(Curve("M-40 12Q-26-16 0-16Q26-16 40 12Q0 20-40 12Z"), 0xB9B4DC, 5);
            s.Flat(Oval(-12, 4, 5, 3) + Oval(14, 0, 4, 3), 0x9C95C6);
        }
    );

    public override Sprite Icon => Pictures.Planet;
    protected override Line Story => new("Every planet has a number!", "¡Cada planeta tiene un número!");

    protected override void Build(Stage stage)
    {
        var game = stage.Controller(new GP_Game_166ChallengeController());
        stage.Options(
            new()
            {
                Count = 2,
                OnHue = Holders.Planet,
                Size = new(4, 3.2f),
                Layout = Layout.At(new(-2.4f, 2.1f), new(2.2f, 1.6f)),
                Motion = Motions.Bob,
                Input = () => new GP_Game_166InteractionManager(),
            }
        );
        stage.MeetFirst(
            game,
            new Line("Tap each planet to hear its number.", "Toca cada planeta para oír su número."),
            stage.Rounds.Chunk(NumbersInAStep).Select(rounds => Planets(stage, rounds)),
            () => new GP_Game_166InteractionManager()
        );
        stage.Earns(
            round =>
            {
                // Centred on index 2: indexes 0 to 4 stand at x = -3.8, -1.9, 0, 1.9 and 3.8.
                // Another number of rounds would need another middle.
                var place = new Vector2(1.9f * (round.Index - 2), -3.3f);
                // Only the flag is returned as the thing earned. The heap is merely placed, so it
                // is there before its flag.
                stage.Prop(MoonDust, place, order: 1);
                return stage.Standing(
                    Holders.Flag(Hue.At(round.Index)).With(Pictures.Star),
                    place + 0.55f * Vector2.UnitX,
                    size: 1.7f
                );
            },
            Sounds.Thud
        );
        stage.Reunites(round => round.Answer, level: 0.7f, step: 2.1f, size: 2.1f);
        stage.PointsAtOptionsWith(game.OptionWiggle);
    }

    /// <summary>
    /// Pairs each planet with the line that counts its number. Places are asked for by the size of
    /// the group, so a smaller one gets its own spacing. The cast requires the answer of each round
    /// to be an int.
    /// </summary>
    private static (SceneObject, Line)[] Planets(Stage stage, StagedRound[] rounds) =>
        [
            .. rounds.Zip(
                Layout.Row(y: 1.2f).Places(rounds.Length, 0),
                (round, place) =>
                    (
                        stage.Prop(round.Answer, place, size: 3.2f).Animated(Motions.Bob),
                        Patter.Count((int)round.Right.Choice.Value)
                    )
            ),
        ];
}
