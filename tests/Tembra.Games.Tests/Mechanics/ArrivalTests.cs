/*
 * Watches pictures while they move or change, not only once they have settled. The tests sample
 * the world during the host's steps, through RunUntil conditions or the Stepped event, and then
 * check the resting state. The order of the waits matters: a change must first be seen to begin
 * before its end means anything.
 */
using Tembra.Games.Guided.Game506;
using Tembra.Playtesting.Players;

namespace Tembra.Games.Tests.Mechanics;

/// <summary>What comes onto the stage comes by itself, and arrives.</summary>
public sealed class ArrivalTests
{
    [Theory]
    [InlineData("GP_Game_232"), InlineData("Game_014"), InlineData("GP_Game_508")]
    [InlineData("GP_Game_027"), InlineData("GP_Game_029")]
    public void Options_come_one_after_another_and_arrive(string scene)
    {
        using var tester = new Playtester(scene);
        tester.PlayUntil(() => tester.Course.ChallengeId == 2);
        var options = tester.Course.Answers.ToList();
        // Collects how many options were visible at each check. Three options coming one by one
        // leave 1, 2 and 3 in the set; three coming at once would leave out 1 and 2, and the
        // superset check would fail.
        var seen = new HashSet<int>();

        tester.Host.RunUntil(
            () =>
            {
                seen.Add(options.Count(IsSeen));
                return seen.Contains(options.Count);
            },
            within: 10
        );
        tester.PlayToTurn(2);

        Assert.Superset(Enumerable.Range(1, options.Count).ToHashSet(), seen);
        Assert.All(options, option => Assert.Equal(Pose.Rest, option.Parent!.Parent!.Pose));

        // Multiplies by the owner's opacity in the world, so an option hidden through its parents
        // does not count as seen.
        static bool IsSeen(SceneObject option) =>
            option
                .GetAllInChildren<SpriteRenderer>()
                .Exists(picture => picture.IsLive && picture.Alpha * picture.Owner.WorldOpacity > 0);
    }

    [Fact]
    public void A_frame_that_is_green_at_once_is_seen_to_turn_green_and_is_whole_in_the_end()
    {
        using var tester = new Playtester("GP_Game_506");
        var green = ((Override_GP_Game_506_ChallengeController)tester.Game).greenFrame;
        tester.Host.Tap(tester.PlayToTurn(2).Right.Thing);
        // Waits for the green picture to be in the middle of its turn. Without this, the next wait
        // could succeed before any turn had started.
        tester.Host.RunUntil(() => Turning().Exists(IsGreen), within: 1);

        tester.Host.RunUntil(() => Turning().Count == 0, within: 1);
        Assert.True(World.FindAll<SpriteRenderer>().Exists(IsGreen));

        static List<SpriteRenderer> Turning() =>
            World.FindAll<SpriteRenderer>().FindAll(picture => picture.Turning is not null);

        bool IsGreen(SpriteRenderer picture) => picture.Sprite == green;
    }

    [Fact]
    public void The_answer_travels_to_the_gap_and_fills_it_on_arrival()
    {
        using var tester = new Playtester("GP_Game_620");
        var turn = tester.PlayToTurn(3);
        Assert.True(HasGap());

        tester.Perform(turn.Right);
        // The gap must stay open for as long as the answer is travelling and be gone once the
        // traveller has left the world.
        tester.Host.RunUntil(() => World.FindByName("Answer on its way") is not null, within: 3);
        Assert.True(HasGap());

        tester.Host.RunUntil(() => World.FindByName("Answer on its way") is null, within: 1);
        Assert.False(HasGap());
        // All else that is on the same picture stays solid.
        Assert.DoesNotContain(World.FindAll<SpriteRenderer>(), picture => picture.Turning is not null);

        static bool HasGap() =>
            World.FindAll<SpriteRenderer>().Exists(picture => picture.Sprite?.Name.Contains(Choices.Gap.Name) is true);
    }

    [Fact]
    public void A_bird_beats_its_wings_on_its_way_and_hardly_moves_them_while_a_child_chooses()
    {
        using var tester = new Playtester("GP_Game_029");
        var (flying, choosing) = (1f, 1f);
        // Hooked up before play starts, so that the flights of the earlier rounds are measured
        // too. Pictures without a limb count as 1, fully spread, and cannot lower the minimum.
        tester.Host.Stepped += _ =>
        {
            var spread = World.FindAll<SpriteRenderer>().Min(picture => picture.Limb?.Spread ?? 1);
            if (tester.Course.AwaitsAnswer)
                choosing = Math.Min(choosing, spread);
            else
                flying = Math.Min(flying, spread);
        };

        tester.PlayToTurn(3);

        // The narrowest spread in flight is near half; while an answer is awaited it stays at 0.85
        // or above.
        Assert.InRange(flying, 0.5f, 0.6f);
        Assert.InRange(choosing, 0.85f, 1);
    }
}
