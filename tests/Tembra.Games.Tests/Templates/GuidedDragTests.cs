/*
 * Runs drag games built on a bare game and checks the demonstration, the third wrong drop and
 * targets made of several slots. The first challenge is demonstrated, so a test's own drops start
 * in challenge 2, which the records number as 1. Guided builds the game on the shared host and
 * sets the rules before a test's own arrangement. The tests then drop options, wait for a turn, a
 * challenge or the end, and compare records, lines heard and card positions.
 */
using Tembra.Games.Guided.Game028;
using Tembra.Headless;
using Tembra.Testing.App;
using static Tembra.Testing.App.BareGame;

namespace Tembra.Games.Tests.Templates;

public sealed class GuidedDragTests : IDisposable
{
    private readonly TestHost host = new();

    public void Dispose() => host.Dispose();

    [Fact]
    public void The_demonstration_lands_and_leaves_its_option_at_home()
    {
        var game = Guided(new Landing());
        // Read before the demonstration moves the card, as it is the measure for its return.
        var home = game.Cards[Right].Position;

        game.AwaitTurn();
        Assert.NotNull(World.FindByName("Placed 1"));
        Assert.Equal((2, home), (game.Game.currentChallengeId, game.Cards[Right].Position));
        game.Drop(Right, game.RightZone);
        game.Drop(Right, game.RightZone);
        game.AwaitEnd();

        // A record holds the challenge, the verdict and the option's number, here one right drop
        // in each of the two challenges after the demonstration.
        Assert.Equal(("1:1:1 2:1:1", "100%"), (game.Answers, game.Progress.percentage));
    }

    [Fact]
    public void The_third_wrong_drop_passes_the_challenge_and_the_option_is_home_for_the_next()
    {
        var game = Guided(new Landing());
        var home = game.Cards[Wrong].Position;

        for (int drop = 0; drop < 3; drop++)
            game.Drop(Wrong, game.RightZone);
        game.AwaitChallenge(3);

        Assert.Equal(["question 2", "wrong 2", "wrong 2", "skip 2"], game.Heard.Skip(3));
        Assert.Equal(("1:0:2 1:0:2 1:0:2 1::", "1:Passed"), (game.Answers, game.Statuses));
        // A challenge given up under this rule still counts as one success, although all three
        // drops were wrong.
        Assert.Equal((1, home), (game.Game.successfullCompleteChallenges, game.Cards[Wrong].Position));
    }

    [Fact]
    public void A_row_of_slots_plays_its_feedback_only_once_it_is_full()
    {
        var slots = new List<SpriteRenderer>();
        var game = Guided(
            new GP_Game_028_ChallengeController(),
            game =>
            {
                slots.AddRange([
                    .. Enumerable
                        .Range(0, 2)
                        .Select(_ => new SceneObject("Slot") { Active = false }.Add(new SpriteRenderer())),
                ]);
                foreach (
                    var options in game.Controller.challengeInfoHolder.Select(challenge => challenge.optionInfoHolder)
                )
                {
                    // Option 2 takes over the right option's data, so each challenge has two right
                    // options to fill its two slots. Both targets share one zone and differ only
                    // in the slot they show.
                    options[2].interactionOptionData = options[Right].interactionOptionData;
                    foreach (var option in options)
                        option.targetObjData =
                        [
                            .. slots.Select(slot => new TargetObjData
                            {
                                targetObject = game.RightZone,
                                isCorrectTarget = true,
                                spriteObject = slot.Owner,
                            }),
                        ];
                }
            }
        );

        // A drop on no zone must leave neither a record nor a spoken line.
        game.Drop(Wrong, null);
        game.Drop(2, game.RightZone);
        host.RunUntil(() => slots[0].Owner.Active);
        Assert.False(slots[1].Owner.Active);
        game.Drop(Right, game.RightZone);
        game.AwaitChallenge(3);
        game.Drop(Right, game.RightZone);

        // The last drop fills one of two slots in challenge 3, so no "right 3" follows its
        // question.
        Assert.Equal(["question 2", "right 2", "question 3"], game.Heard.Skip(3));
        // Each of the three drops leaves two records: option index 2 gives 1:1:3 and 2:1:3.
        Assert.Equal("1:1:3 2:1:3 1:1:1 2:1:1 2:1:1 3:1:1", game.Answers);
    }

    private BareGame Guided(GuidedController controller, Action<BareGame>? arrange = null) =>
        new(
            host,
            controller,
            game =>
            {
                (game.Rules.experianceSet, game.Rules.gameType) = (
                    ExperianceGroup.GuidedPractice,
                    GameCategory.DragDrop
                );
                game.Rules.isFirstOppTutorial = game.Rules.shouldSkipAfter3WrongAns = true;
                // Runs last, so a test can override the rules set above.
                arrange?.Invoke(game);
            }
        );

    private sealed class Landing : GuidedDragController
    {
        public override PlayRules PlayRules { get; } = PlayRules.GuidedDrag with { DemonstrationLands = true };
    }
}
