/*
 * Sets out a market stand with two shelves, six options and a hidden star for each right answer,
 * and hands the stars to the controller, which moves one to every right option tapped. Build wires
 * the rest through callbacks: the end of the prompt opens input, the correct section makes the
 * right options hop, and its end clears the stars. The heights in Shelves serve the drawn boards,
 * the options and the reunion at the close, so a change there moves them together.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;

namespace Tembra.Games.Challenge.Game107;

/// <summary>At the market, the child puts a star on every thing of one kind on a stand of two shelves.</summary>
public sealed class Game107Scene() : ChallengeScene(107, Setting.Market, new AllOfAKind(level: 1))
{
    private const int PerShelf = 3;
    /// <summary>
    /// The reunion adds this as a third level. Rounds are taken in pairs, so the first two go to
    /// 0.1, the next two to -2.7, and a fifth lands here.
    /// </summary>
    private const float Pavement = -4;
    private static readonly float[] Shelves = [0.1f, -2.7f];

    private static Sprite Stand =>
        Drawn.Sprite(
            "market stand",
            s =>
                s.MarketStall(
                    0,
                    302,
                    696,
                    height: 592,
                    Paints.Cobalt,
                    [.. Shelves.Select(shelf => 306 + shelf * Screen.PixelsPerUnit)]
                )
        );

    protected override Line Story =>
        new("It is market day, and everything is mixed up!", "¡Es día de mercado y todo está revuelto!");

    protected override void Build(Stage stage)
    {
        var star = Controls.GoldStar.Fitted(1, 1).WithPivot(-0.45f, -0.35f);
        // The stars are counted from the first round, and the controller picks one by the number
        // of right taps so far, so no round may have more right answers than the first.
        var game = stage.Controller(
            new Game_107_ChallengeController
            {
                StarObjList =
                [
                    .. Rounds[0]
                        .Right.Select(_ =>
                            stage.Prop(star, Vector2.Zero, order: 30).Animated(Motions.Breathe).Hidden()
                        ),
                ],
            }
        );
        stage.HowToPlay = new Line("Tap each one to give it a star.", "Toca cada uno para ponerle una estrella.");
        stage.Prop(Stand, Vector2.Zero, order: -9);
        stage.Options(
            new()
            {
                Count = Shelves.Length * PerShelf,
                IsBare = true,
                Size = new(2),
                Layout = Layout.At([.. Shelves.SelectMany(y => Layout.Row(y, width: 8).Places(PerShelf, 0))]) with
                {
                    Anchor = 0.02f,
                },
                Children = [],
                FreshEachRound = true,
            }
        );

        // All that goes together stands there once more, two kinds on each shelf and the last before the stand.
        foreach (var (level, kinds) in Shelves.Append(Pavement).Zip(stage.Rounds.Chunk(2)))
            stage.Reunites(kinds.Select(round => round.Answers), level, step: 4.05f, size: 3.8f);

        foreach (var round in stage.Rounds)
        {
            round.Correct.Before.Sound(Sounds.Coin);
            round
                .Options.FindAll(option => option.IsRight)
                .ForEach(option => round.Correct.Before.Play(option.Object, Motions.Hop));
            round.Correct.After.Signal(game.DisableAllStarObj);
            // Once the challenge is completed, the first call leaves timeline and input alone,
            // while PromptFinished still runs.
            round.Prompt.End = () =>
            {
                game.CheckAndPauseTimelien();
                game.PromptFinished();
            };
        }
    }
}
