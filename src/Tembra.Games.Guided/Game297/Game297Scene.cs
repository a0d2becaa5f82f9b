/*
 * Builds a three-question game in which a falling piece of cake rewards each solved round. The
 * controller keeps highlights and sparkle places in arrays by challenge, so Build fills them with
 * one entry a round, in round order. The options are set up before that, since the highlights and
 * sparkles are placed at the right option's home. The cake's upper pieces are first put in their
 * final places, then lifted out of view until their round is solved.
 */
using Tembra.Art.Sketching;

namespace Tembra.Games.Guided.Game297;

/// <summary>
/// In the playroom, the child answers three questions about the seasons, and each makes a cake taller.
/// </summary>
public sealed class Game297Scene() : GuidedScene(297, Setting.Playroom, new Seasons(level: 2))
{
    private const double FallTime = 0.6;

    private static readonly Vector2 Foot = new(0, -0.75f);

    public override Sprite Icon => Pictures.Cake;

    protected override Line Story =>
        new("Every answer makes our cake taller!", "¡Cada respuesta hace más alto nuestro pastel!");

    /// <summary>
    /// Tied to the controller's constant, which is also the score it records after an answer. The
    /// three pieces of cake are paired with the rounds too, so a different count needs changes in
    /// all these places.
    /// </summary>
    protected override int RoundCount => GP_Game_297_ChallengeController.FullMarks;

    protected override void Build(Stage stage)
    {
        // Three rounds in a row leave three different remainders, so the right answer changes its
        // place each time.
        stage.Options(
            new()
            {
                OnHue = Holders.Block,
                Layout = Layout.Ground(y: -3.85f),
                Size = new(2.2f),
                // So that its colour is no safe guess either.
                RightAt = round => round % GP_Game_297_ChallengeController.FullMarks,
            }
        );
        // The controller plays the sparkle of challenge 2 one unit left of the place it is given.
        // That round's place is therefore stored one unit to the right, and the two shifts cancel:
        // home x 0 is stored as 1 and played at 0.
        var game = stage.Controller(
            new GP_Game_297_ChallengeController
            {
                sparkles = Fx.Sparkle.Create(),
                highlight = stage.Each(round =>
                    stage
                        .Prop(Marks.Around(round.Answer.Size), round.Right.Home, parent: round.Group, order: 20)
                        .Hidden()
                ),
                sparklePosition = stage.Each(round =>
                    round.Right.Home
                    + (round.Number == GP_Game_297_ChallengeController.ShiftedChallenge ? Vector2.UnitX : Vector2.Zero)
                ),
            }
        );
        // The controller counts all three rounds, so the first is scored although the hand helps with it.
        (stage.Rules.isFirstOppTutorial, stage.Rules.tutorialHandObject) = (
            false,
            DemoHand.Repeating(stage.Rounds[0].Turns[0].Right)
        );
        stage.RevealOptions = game.FadeInOptions;
        stage.Reunites(round => round.Answer, level: -3.75f, step: 2.1f, size: 1.7f);
        stage.Prop(TieredCake.Table, Foot, order: -14);
        stage.Prop(Tier(0), Foot, order: -10);
        // In the order in which they fall: second tier, third tier, candle. Both tiers have the
        // same position as the first, so their height in the cake is part of the drawing. Rising
        // orders put a later piece in front.
        SceneObject[] more =
        [
            stage.Prop(Tier(1), Foot, order: -9),
            stage.Prop(Tier(2), Foot, order: -8),
            stage.Prop(Pictures.Candle, Foot + 3.75f * Vector2.UnitY, size: 1, order: -7),
        ];
        foreach (var (round, piece) in stage.Rounds.Zip(more))
        {
            // Read before the piece is lifted, as it is where the piece lands. The candle, for
            // example, belongs at y 3 and waits at 10.
            var place = piece.Position;
            piece.Position += 7 * Vector2.UnitY;
            // The first wait lets the piece arrive before the thud and the squash, and the second
            // gives the squash 0.4 seconds, so a solved round takes a second longer.
            round
                .Solved.After.Move(piece, place, FallTime)
                .Wait(FallTime)
                .Sound(Sounds.Thud)
                .Play(piece, Motions.Squash)
                .Wait(0.4);
        }
        // Fades the options after a round's skip, and waits for as long as the fade takes.
        stage
            .Every(round => round.Skip.After)
            .Signal(() => game.FadeAllOptions(FallTime), "clear the options")
            .Wait(FallTime);
    }

    private static Sprite Tier(int index) => Drawn.Sprite($"cake tier {index + 1}", s => s.Tier(index));
}
