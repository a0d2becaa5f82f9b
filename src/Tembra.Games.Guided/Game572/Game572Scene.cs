/*
 * Stages a game of one more or one less, in which each round shows the fish before the change and
 * swaps in the changed shoal when its gap is filled. Adapted chooses the first picture, and Build
 * prepares the second from the lesson's counts. At the end the last shoal is drawn anew, and the
 * answers found return in bubbles.
 */
using Tembra.Games.Sets.Newcomers;

namespace Tembra.Games.Guided.Game572;

/// <summary>
/// Under the sea, the child tells how many fish there will be with one more or one less, and a coral grows.
/// </summary>
public sealed class Game572Scene()
    : GuidedScene(572, Setting.UnderWater, new OneMoreOneLess(level: 3, Pictures.Fish.With(Pictures.TropicalFish)))
{
    protected override Line Story => new("Fish come and go in the sea!", "¡Los peces van y vienen por el mar!");

    protected override Round Adapted(Round round, int challenge) => round with { Shown = [round.GroupBefore()] };

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.Question);
        var shoals = stage.Subjects(new() { IsBare = true, Area = new(new(-3.2f, 0.2f), new(3.2f, 4)) });
        var game = stage.Controller(
            new Override_GP_Game_572_ChallengeController
            {
                tutorialId = 1,
                continuouslyOptionRotationId = 0,
                doScale = true,
            }
        );
        stage.FramedOptions(
            game,
            FrameShapes.Bubble,
            new()
            {
                Size = new(2.3f),
                Layout = Layout.Row(y: -2.35f, width: 9),
                Motion = Motions.Bob,
            }
        );
        stage.PointsOutAfterHint(game.WiggleOptions);
        foreach (var round in stage.Rounds)
        {
            var (before, count) = (round.Lesson.Quantities[0].Count, (int)round.Right.Choice.Value);
            var shoal = shoals[round.Index][0];
            // The changed shoal is fitted to the size of the one it replaces, so the swap doesn't
            // make it jump. The sprite must be set by now.
            var size = shoal.Sprite!.Size;
            // With 5 fish before and 6 as the answer, the group after the change is taken. With 4
            // as the answer, the shown group gets a leaver instead.
            var changed = count > before ? round.Lesson.GroupAfter() : round.Lesson.Shown[0].WithLeaver(before);
            round.FillsGap(() => shoal.Sprite = changed.Fitted(size.X, size.Y));
        }

        // By the end, none of them is new any more.
        var (all, (fish, earlier), now) = (shoals[^1][0], Rounds[^1].Quantities[0], (int)Rounds[^1].Right[0].Value);
        // Room is kept for the larger count, so 5 fish left of 6 are still laid out with room for
        // 6.
        var together = Groups.Of(fish, now, roomFor: Math.Max(earlier, now));
        // The size is read when the signal runs, from whichever sprite the last shoal shows by
        // then.
        stage.Ending.Before.Signal(
            () => all.Sprite = together.Fitted(all.Sprite!.Size.X, all.Sprite.Size.Y),
            "swim on"
        );
        // Two rounds can share an answer, and it gets one bubble: 6, 4 and 6 end as the row 4, 6.
        var found = stage.Rounds.Select(round => round.Right.Choice).DistinctBy(number => number.Value);
        var bubbles = Mounting.All(
            [.. found.OrderBy(number => (int)number.Value).Select(number => number.Picture)],
            _ => FrameShapes.Bubble(Hue.Blue)
        );
        stage.Reunites(bubbles.Select(bubble => bubble.Whole), level: -3.4f, step: 2.1f);
        foreach (var x in (float[])[-3.6f, 3.6f])
            stage.Grows(stage.Standing(Pictures.Coral, new Vector2(x, -1.1f), size: 1.8f, order: -9), Sounds.Bubbles);
    }
}
