/*
 * Plays drag-and-drop challenges in a bare game and checks the answers recorded, the outcome and
 * the state in which the cards are left. DragGame sets the game's type and then lets a test
 * arrange its options before play begins. Cards are dropped on the game's two zones, and
 * AwaitChallenge lets the game run on to the next challenge before the results are read. An answer
 * reads as challenge, right or wrong, and option, the options counted from one.
 */
using Tembra.App.Spares;
using Tembra.Headless;
using Tembra.Testing.App;
using static Tembra.Testing.App.BareGame;

namespace Tembra.App.Tests.Framework;

public sealed class DragChallengeTests : IDisposable
{
    private readonly TestHost host = new();

    public void Dispose() => host.Dispose();

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Only_the_right_option_on_the_right_target_is_right(bool fliesToTarget)
    {
        var game = DragGame(_ => { }, fliesToTarget ? null : new Landing());
        var homes = game.Cards.Select(card => card.Position).ToList();

        // A tap, a drop on nothing and a drop on another card are no answers and must leave the
        // record empty.
        game.Tap(Right);
        game.Drop(Right, null);
        game.Drop(Right, game.Cards[Wrong]);
        Assert.Empty(game.Answers);
        game.Drop(Right, game.WrongZone);
        game.Drop(Wrong, game.RightZone);
        game.Drop(Right, game.RightZone);
        game.AwaitChallenge(2);

        // The right option in the wrong zone gives 1:0:1, the wrong option in the right zone
        // 1:0:2, and the last drop 1:1:1. Two mistakes make the challenge Failed although it ends
        // with a right answer.
        Assert.Equal(("1:0:1 1:0:2 1:1:1", "1:Failed"), (game.Answers, game.Statuses));
        Assert.Equal(["intro", "question 1", "wrong 1", "wrong 1", "right 1"], game.Heard);
        // Cards must come back to their place, size and sorting layer, or the next challenge would
        // begin with them displaced.
        Assert.Equal(homes, game.Cards.Select(card => card.Position));
        Assert.All(
            game.Cards,
            card =>
                Assert.Equal(
                    (Vector2.One, SortingLayer.Default),
                    (card.Scale, card.Require<SortingGroup>().SortingLayer)
                )
        );
    }

    [Fact]
    public void A_wrong_drop_without_a_section_still_gives_the_child_another_turn()
    {
        var game = DragGame(game =>
            game.Controller.challengeInfoHolder[0].optionInfoHolder[Right].targetObjData[1].targetObjIntTime = 0
        );

        game.Drop(Right, game.WrongZone);
        game.Drop(Right, game.RightZone);

        Assert.Equal("1:0:1 1:1:1", game.Answers);
    }

    [Fact]
    public void A_time_out_is_recorded_once_and_frees_an_option_that_is_still_held()
    {
        var game = DragGame(game => game.Rules.timeoutType = TimeoutCategory.AutoComplete);
        var homes = game.Cards.Select(card => card.Position).ToList();
        game.AwaitTurn();
        // Pressed and not released, then moved away from home, so the time runs out in the middle
        // of a drag.
        game.Cards[Wrong].Require<InteractionManager>().Press();
        game.Cards[Wrong].Position = Vector2.Zero;

        game.AwaitChallenge(2);
        game.AwaitTurn();

        // A time-out leaves the result and the option empty, and appears once.
        Assert.Equal(("1::", "1:AutoComplete"), (game.Answers, game.Statuses));
        Assert.Equal(homes, game.Cards.Select(card => card.Position));
        Assert.All(game.Cards, card => Assert.True(card.Active));
    }

    [Fact]
    public void A_row_of_slots_fills_in_order_wherever_the_options_are_dropped()
    {
        SceneObject[] slots = [];
        var game = DragGame(
            game =>
            {
                // Set inside the arranging step, which runs while the game is being built; the
                // outer variable lets the checks below reach the slots.
                slots = [new("First") { Active = false }, new("Second") { Active = false }];
                var options = game.Controller.challengeInfoHolder[0].optionInfoHolder;
                // The third option takes over the right one's data, so there are two right options
                // for two slots.
                options[2].interactionOptionData = options[Right].interactionOptionData;
                options[Right].interactionOptionData.shouldStayVisible = false;
                // Both zones count as correct for every option, so what makes a drop wrong here is
                // the option and not the place.
                foreach (var option in options)
                    option.targetObjData =
                    [
                        new()
                        {
                            targetObject = game.RightZone,
                            isCorrectTarget = true,
                            spriteObject = slots[0],
                        },
                        new()
                        {
                            targetObject = game.WrongZone,
                            isCorrectTarget = true,
                            spriteObject = slots[1],
                        },
                    ];
            },
            new SeqDragChallengeController()
        );

        game.Drop(2, game.WrongZone);
        // The card fell on the zone paired with the second slot, yet the first slot fills: order
        // decides, not the zone.
        Assert.Equal([true, false], slots.Select(slot => slot.Active));
        game.Drop(Wrong, game.WrongZone);
        game.Drop(Right, game.WrongZone);
        game.AwaitChallenge(2);

        Assert.True(slots[1].Active);
        // The third option is right, the second is wrong, and the first is right and fills the
        // last slot.
        Assert.Equal(("1:1:3 1:0:2 1:1:1", "1:Failed"), (game.Answers, game.Statuses));
    }

    private BareGame DragGame(Action<BareGame> arrange, ChallengeController? controller = null) =>
        new(
            host,
            controller,
            game =>
            {
                game.Rules.gameType = GameCategory.DragDrop;
                // Runs after the type is set, so a test may still change any rule.
                arrange(game);
            }
        );

    /// <summary>
    /// The plain rules with the flight to the target switched off, so the same test covers both
    /// ways of landing.
    /// </summary>
    private sealed class Landing : ChallengeController
    {
        public override PlayRules PlayRules { get; } = PlayRules.Plain with { FliesToTarget = false };
    }
}
