/*
 * Joins a picture-choosing game with a toy bear that can be dragged about freely. Build makes the
 * options, the bear and the hideout of each round, all placed relative to Hideaway. The
 * controller's shouldToyMove flag ties the two together: an answer clears it, and the signals set
 * up here raise it again once the question or a correction has ended. Dropping the bear only leads
 * to a giggle, never to an answer.
 */
using Tembra.Games.Sets.HideAndSeek;

namespace Tembra.Games.Challenge.Game347;

/// <summary>
/// In the glade, the child finds the picture of where Teddy hides, and may try each place out with a real teddy.
/// </summary>
public sealed class Game347Scene()
    : ChallengeScene(347, Setting.MushroomGlade, new PositionWords(level: 3, Pictures.TeddyBear))
{
    private const float Lawn = -3.8f;
    private const int InFront = 8;
    /// <summary>
    /// The bear's draw order tells where he hides: 8 puts him before the hideout and -3 behind it.
    /// </summary>
    private const int Behind = -3;
    private const double HopTime = 0.4;
    private static readonly Vector2 Hideaway = new(-0.9f, Lawn);

    /// <summary>Where Teddy waits, away from every place that is asked for.</summary>
    private static readonly Vector2 Seat = new(3.4f, Lawn + 0.62f);

    public override Sprite Icon => Pictures.TeddyBear;

    protected override Line Story => new("Teddy is playing hide-and-seek!", "¡El osito juega a las escondidas!");

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.Question);
        var game = stage.Controller(new Game347_ChallengeOverride());
        stage.Options(
            new()
            {
                OnHue = FrameProps.Photo,
                Size = new(3.8f),
                Layout = Layout.WashingLine(3.5f),
            }
        );
        stage.Reunites(stage.Found().Select(Hanging), level: 1.9f, step: 1.95f);
        stage.HowToPlay = Patter.TapIt + new Line("You can move Teddy, too!", "¡También puedes mover al osito!");
        // Drawn one step above the bear, at 9, so that it covers his lower part while he waits at
        // his seat.
        stage.Prop(Greenery.Bush, Seat - 0.75f * Vector2.UnitY, size: 1.35f, order: InFront + 1);
        var teddy = stage.Prop(Pictures.TeddyBear, Seat, size: 1.25f, order: InFront).Touchable();
        // In height, X is the upper limit and Y the lower one. The lower one is read now, while he
        // is still at his seat, so he cannot be dragged below y = -3.18. ChallengeId counts from 1
        // and Rounds from 0, hence the subtraction.
        teddy.Add(
            new ToyInteractionScript
            {
                challengeControllerInstance = game,
                width = 4.6f,
                height = new(-0.9f, teddy.Position.Y),
                LaidDown = () => GiggleIfHidden(stage.Rounds[game.ChallengeId - 1], teddy),
            }
        );

        // He may still be drawn behind the hideout from the last round, so he comes to the front
        // before he hops on top.
        stage
            .Ending.Before.Signal(() => teddy.Picture().Order = InFront, "come out")
            .Move(teddy, Hideaway + Hideout.TopOf(stage.Rounds[^1]), 0.7, hop: 1);
        foreach (var round in stage.Rounds)
        {
            Hideout.Of(stage, round, Hideaway);
            // Undoes wherever the child or the last answer left him, in place and in draw order.
            round.Prepare(() => (teddy.Position, teddy.Picture().Order) = (Seat, InFront));
            var (place, isInFront) = Hideout.PlaceOf(round);
            round.FillsGap(() =>
            {
                // He flies in front and changes his order only on landing, or he would slip behind
                // the hideout in mid-air.
                teddy.Picture().Order = InFront;
                teddy
                    .ArcTo(Hideaway + place, height: 0.8f, HopTime)
                    .Then(() => teddy.Picture().Order = isInFront ? InFront : Behind);
            });
            // The toy is released after the question and after the feedback to each wrong option,
            // since every answer locks it.
            var corrections = round.Options.Where(option => !option.IsRight).Select(option => option.Feedback.After);
            Steps.Together(corrections.Append(round.Question.After)).Signal(game.AcceptToyInput);
            round.Correct.Before.Sound(Sounds.Giggle).Effect(Fx.Hearts, Hideaway + place);
        }

        // It tells that she has understood, though the picture is still to be found.
        static void GiggleIfHidden(StagedRound round, SceneObject teddy)
        {
            const float Near = 0.7f;
            // The bear need not be exact: up to and including 0.7 from the asked place counts as
            // hidden.
            if (Vector2.Distance(teddy.Position, Hideaway + Hideout.PlaceOf(round).Place) > Near)
                return;
            World.Find<AudioManager>()?.PlayAudioClip(Sounds.Giggle);
            Fx.Hearts.PlayAt(teddy.Position);
            teddy.Play(Motions.Skip);
        }

        static Sprite Hanging(Sprite photo) => photo.Resting(Posture.Floats);
    }
}
