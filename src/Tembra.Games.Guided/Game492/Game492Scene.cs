/*
 * Builds three rounds of writing an addition into three shared slots: number, plus, number. Build
 * makes the slots and their figures, then Deal lays out each round's trays and blocks and returns
 * the block pictures by slot, which the controller shows as slots fill. SlotOfOption ties it
 * together: it decides the order in which options are offered, the prompts and the moves. The
 * first round is turned into a demonstration; the child writes the other two.
 */
using Tembra.Games.Sets.AdditionBoxes;

namespace Tembra.Games.Guided.Game492;

/// <summary>
/// In the tree house, the child writes the sum for two trays of buttons with number blocks and a plus sign.
/// </summary>
public sealed class Game492Scene() : GuidedScene(492, Setting.TreeHouse, new NameTheParts(level: 1))
{
    private const float BlockSize = 1.8f;
    private const float SumLevel = 0.35f;
    private const float TrayLevel = 2.72f;
    /// <summary>
    /// Both the index of the middle slot and the mark for the plus sign in SlotOfOption.
    /// </summary>
    private const int Plus = 1;

    /// <summary>
    /// Left to right. The trays stand above the first and last of these, so each number belongs
    /// under its own buttons.
    /// </summary>
    private static readonly float[] SlotX = [-3.6f, -1.3f, 1];

    /// <summary>By round, the slot that each option belongs in, in the order that the controller expects.</summary>
    private static readonly int[][] SlotOfOption =
    [
        [0, Plus, 2],
        [0, 2, Plus],
        [Plus, 0, 2],
    ];

    private static readonly Line WriteIt = new(
        "Drag the numbers and the plus sign into the boxes.",
        "Arrastra los números y el signo de más a las casillas."
    );

    private static readonly Line PlusInTheMiddle = new(
        "The plus sign goes in the middle.",
        "El signo va entre los dos números."
    );

    protected override Line Story => new("Look at all my buttons!", "¡Mira todos mis botones!");

    protected override int RoundCount => SlotOfOption.Length;

    /// <summary>The first sum is written for the child.</summary>
    protected override Round Adapted(Round round, int challenge) =>
        challenge == 1 ? round : round with { Question = PlusInTheMiddle + round.Question };

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.Nothing);
        stage.OwnSubjects();
        (stage.Rules.gameType, stage.HowToPlay) = (GameCategory.DragDrop, WriteIt);
        stage.Keyboard = new GP_Game_492_KeyBoardAccessibilityManager();
        var board = stage.Board(800, 176, new Vector2(0, SumLevel), order: -9);
        var slots = SlotX.Select(x => stage.DropZone(new Vector2(x, SumLevel), size: BlockSize)).ToArray();
        // Deal reads each slot's figure into the drop targets, so the figures must exist before it
        // runs.
        foreach (var slot in slots)
            stage.Prop(stage.Furniture.Slot(), slot.Position, parent: slot).AsFigure().Unseen();
        // One set of pictures per round, in round order, because the controller looks them up by
        // challenge number less one.
        var pieces = stage.Each(round => Deal(stage, round, slots, board));
        var game = stage.Controller(
            new GP_Game_492_ChallengeController
            {
                collidingObjectsmanual = slots,
                gameObjectsToFade =
                [
                    .. pieces.Select(sprites => new GP_Game_492_ChallengeController.GameObjectsToFade(sprites)),
                ],
                interactiveobj = [.. stage.Rounds[0].Options.Select(option => option.Object)],
            }
        );

        foreach (var round in stage.Rounds)
        {
            // Trays of 2 and 3 buttons give "= 5". The total belongs to the round's group, unlike
            // the slots, which all rounds share.
            var total = Lettering.Of($"= {round.Lesson.Quantities.Sum(group => group.Count)}", size: 120);
            stage.Prop(total, new Vector2(3.4f, SumLevel), parent: round.Group);
            round.Prompt.Speech.Say(WriteIt);
            // An option's position leads to its slot and so to the prompt: in the second round,
            // option 2 belongs in slot 1 and brings the line about the plus sign.
            round.StillToDo = next =>
                SlotOfOption[round.Index][next] switch
                {
                    0 => round.Lesson.Hint,
                    Plus => PlusInTheMiddle,
                    _ => NameTheParts.OtherGroup,
                };
        }
        stage.ListsSums(new Vector2(0, 0.9f), row: 0.95f);
        var shown = stage.Rounds[0];
        // The right moves that Deal prepared become the steps of the demonstration, each closed by
        // the signal that makes the controller drop its next option. They have to be read before
        // the turns are cleared.
        foreach (var turn in shown.Turns)
            shown.Question.After.Demonstrate(turn.Right).Signal(game.QuestionFinished).Wait(0.3);
        shown.Turns.Clear();
        // Shrinks the first round's blocks to nothing, leaving the figures in the slots to show
        // the sum.
        shown.Question.Then(shown.Correct).Before.Signal(game.OnInteractionChange);
    }

    /// <summary>In the colour of no button, so that a number does not seem to belong to a tray.</summary>
    private static Sprite Block(Choice choice) =>
        Holders.Block(Hue.Red).With(choice.Picture).Fitted(BlockSize, BlockSize);

    /// <summary>Lays out a round's trays and blocks, and returns the blocks in the order of the slots.</summary>
    private static Sprite[] Deal(Stage stage, StagedRound round, SceneObject[] slots, SceneObject board)
    {
        var lesson = round.Lesson;
        foreach (var (group, x) in lesson.Shown.Zip((float[])[SlotX[0], SlotX[^1]]))
        {
            stage
                .Prop(stage.Furniture.Tray(250, 176), new Vector2(x, TrayLevel), parent: round.Group, order: -9)
                .HeldUp(stage, on: board);
            stage.Prop(group.Fitted(2.25f, 1.6f), new Vector2(x, TrayLevel), parent: round.Group);
        }
        // The second number is at index 2, not 1, because the list follows the slots and the plus
        // sign takes the middle.
        Choice[] bySlot = [lesson.Right[0], new("+", Lettering.Of("+"), Patter.TryAgain), lesson.Right[1]];
        Sprite[] blocks = [.. bySlot.Select(Block)];
        var homes = SlotOfOption[round.Index];
        // From the second round on there is one block more, a wrong number with no slot of its
        // own.
        var count = round.Number == 1 ? homes.Length : homes.Length + 1;
        var places = Layout.Row(y: -2.7f, width: 9.4f).Places(count, 0);
        var misplaced = round.Correction(Patter.TryAgain);
        var besidePlus = round.Section("plus misplaced", game => game.IncorrectAnswerFinished);
        besidePlus.Speech.Say(Patter.TryAgain + PlusInTheMiddle);

        for (var index = 0; index < count; index++)
        {
            int? home = index < homes.Length ? homes[index] : null;
            var choice = home is { } own ? bySlot[own] : lesson.Wrong[0];
            // Shifts the row by the round number so that the blocks don't lie in slot order. With
            // four blocks in round 2, options 0 to 3 take places 2, 3, 0 and 1.
            var at = places[(index + round.Number) % count];
            var block = stage
                .Prop(home is null ? Block(choice) : blocks[home.Value], at, parent: round.Group)
                .AsOption();
            var option = round.Offer(block, choice, home is not null);
            option.Data.shouldStayVisible = round.Number == 1;
            // One target per slot, in slot order, since the controller takes the first and last as
            // the number slots. After round 1 a number is accepted on either outer slot, and the
            // controller then flies it to its own; the plus sign is accepted only in the middle. A
            // drop that involves the plus sign or its slot gets the plus prompt, another misplaced
            // block a plain retry, and the extra number its own feedback.
            option.Record.targetObjData =
            [
                .. slots.Select(
                    (slot, place) =>
                        new TargetObjData
                        {
                            targetObject = slot,
                            spriteObject = slot.Figure(),
                            isCorrectTarget =
                                place == home || (round.Number > 1 && home is not (null or Plus) && place != Plus),
                            targetObjIntTime = (
                                Plus == place || Plus == home ? besidePlus
                                : option.IsRight ? misplaced
                                : option.Feedback
                            ).Start,
                        }
                ),
            ];
        }
        // Each turn pairs a right move with a wrong one that uses the last option. Zip stops after
        // the three homes, so the extra number gets no turn.
        foreach (var (option, home) in round.Options.Zip(homes))
            round.Turns.Add(
                new Turn(Move.Drag(option.Object, slots[home]), Move.Drag(round.Options[^1].Object, slots[home]))
            );
        return blocks;
    }
}
