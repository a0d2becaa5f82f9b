/*
 * Build lays out the table with two ten-frames, a pile, the monkey and the hand-in button, and
 * passes them to Game379ChallengeController, which runs the play. Wanted ties everything together
 * by challenge: it selects the lesson's rounds, words the question, sets the controller's totals
 * and decides how far each round counts. The last loop then scripts each round: what a given-up
 * round shows, how a right answer is counted aloud, and the moves that solve it. The slots must be
 * made in order, because a slot's number is both its place in the controller's list and its
 * coconut's id.
 */
using Tembra.Games.Kit.Pieces;
using static Tembra.Games.Challenge.Game379.Game379ChallengeController;
using static Tembra.Games.Challenge.Game379.Game379InteractionManager;
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Challenge.Game379;

/// <summary>
/// At the lagoon, a monkey asks for a teen number of coconuts. One tray is full already, and the child fills the other.
/// </summary>
public sealed class Game379Scene() : ChallengeScene(379, Setting.Lagoon, new TeenNumbers(level: 4, Pictures.Coconut))
{
    private const float TableTop = -1.05f;
    private const float TrayWidth = 5.1f;
    private const float Cell = 0.978f;
    private const float CoconutSize = 0.85f;
    private static readonly Vector2 RightTray = new(2.65f, TableTop + 1.08f);
    private static readonly Vector2 PilePlace = new(0, -3);
    /// <summary>
    /// Totals in challenge order, including the full tray. Each must lie from 11 to 20, as the
    /// right tray has ten slots and the button needs at least one coconut: 12 leaves 2 to add, 18
    /// leaves 8.
    /// </summary>
    private static readonly int[] Wanted = [12, 14, 13, 16, 18];

    public override Sprite Icon => Pictures.Monkey;

    protected override Line Story => new("The monkey has come to buy coconuts!", "¡El mono vino a comprar cocos!");

    /// <summary>
    /// Accepts only a lesson round whose right answer is this challenge's total, so challenge 3
    /// needs a round for 13. The pictured number and the controller's check then agree.
    /// </summary>
    protected override bool Suits(Round round, int challenge) => (int)round.Right[0].Value == Wanted[challenge - 1];

    protected override Round Adapted(Round round, int challenge)
    {
        var wanted = Counted(Wanted[challenge - 1], Pictures.Coconut);
        return round with
        {
            Question = Says($"The monkey wants {wanted.English}.", $"El mono quiere {wanted.Spanish}."),
        };
    }

    protected override void Build(Stage stage)
    {
        stage.OwnSubjects();
        stage.Rules.gameType = GameCategory.DragDrop;
        stage.HowToPlay = new(
            "One tray has ten already. Drag more coconuts to the other.",
            "Una bandeja ya tiene diez. Arrastra más cocos a la otra."
        );
        stage.Prop(stage.Furniture.Table(860, 80).WithPivot(0.5f, 0.93f), new Vector2(0, TableTop), order: -8);
        var left = RightTray with { X = -RightTray.X };
        stage.Prop(Groups.TenFrame(0), left, TrayWidth, order: -5);
        var trays = stage.Prop(Groups.TenFrame(0), RightTray, TrayWidth, order: -5);
        // One drop area for both trays. It hangs on the right tray at x 2.65, so the offset of
        // -2.65 centres it on the table, and a width of 10.6 reaches from -5.3 to 5.3.
        trays.Add(
            new BoxCollider
            {
                Size = new Vector2(10.6f, 2.6f),
                Offset = -Vector2.UnitX * RightTray.X,
                TakesPointer = false,
            }
        );
        SceneObject[] fixedOnes =
        [
            .. Enumerable
                .Range(0, leftCount)
                .Select(slot => stage.Prop(Pictures.Coconut, left + Offset(slot), CoconutSize)),
        ];
        // Ten hidden coconuts wait in the right tray, one per cell. The controller shows and hides
        // these and never creates any.
        SceneObject[] slots =
        [
            .. Enumerable.Range(0, leftCount).Select(slot => Coconut(stage, RightTray + Offset(slot), slot)),
        ];

        var heap = new SceneObject("Pile", stage.Play);
        // Rows of 5, 4 and 3 make twelve. Subtracting half the row's length centres it: the row of
        // 4 starts at 0.85 * -1.5, or -1.275.
        SceneObject[] supply =
        [
            .. (((int Count, float Level)[])[(5, -0.42f), (4, 0.22f), (3, 0.86f)])
                .SelectMany(row =>
                    Enumerable
                        .Range(0, row.Count)
                        .Select(place => PilePlace + new Vector2(0.85f * (place - (row.Count - 1) / 2f), row.Level))
                )
                .Select(at => stage.Prop(Pictures.Coconut, at, size: 1, heap)),
        ];
        // The script keeps its default type, OptionObj, which makes it the pile. Its id stays -1,
        // as it has no slot.
        var pile = heap.Handle(
            PilePlace + 0.22f * Vector2.UnitY,
            new Vector2(4.4f, 2.3f),
            new Game379InteractionManager()
        );
        var loose = stage.Prop(Pictures.Coconut, PilePlace, size: 1).AsLoad();
        // The pile shrinks by what is out of it: three in the tray and one being carried make 4 of
        // the 12. Ten slots can never empty it.
        supply.LessensBy(() => slots.Count(slot => slot.Active) + (loose.Active ? 1 : 0));

        var monkey = stage.Standing(Pictures.Monkey, new Vector2(-2.2f, TableTop + 2.1f), size: 2, order: -6);
        monkey.Picture().FlipX = true;
        var numbers = stage.Each(round => Holders.SpeechBubble.With(round.Lesson.Shown[0]).Fitted(2.8f, 2.8f));
        var number = stage.Prop(numbers[0], new Vector2(0.3f, 3));
        var treat = stage
            .Prop(Pictures.Coconut, monkey.Position + new Vector2(0.38f, 0.54f), size: 0.65f, monkey, order: -5)
            .Hidden();
        stage.Ending.Before.Show(treat).Fade(number, 0).Hide(heap);
        // Sorted for the finale, so the shells read 12, 13, 14, 16, 18 and not in the order of
        // play.
        stage.Reunites(Wanted.Order().Select(Holders.Shell.With), level: -4.1f, step: 1.85f, size: 1.65f);
        var button = HandInOption.On(
            stage,
            input: new Game379InteractionManager { objInteractionType = InteractionType.GreenButton }
        );
        // The controller switches the parent on with the first coconut, so it has to start hidden.
        button.Parent!.Active = false;
        // Behind the number, so that it can be read.
        var twinkle = Fx.Twinkle.CreateHidden();
        (twinkle.SortingLayer, twinkle.Order) = (SortingLayer.Default, -1);
        var game = stage.Controller(
            new Game379ChallengeController
            {
                oppWiseNumbers = numbers,
                greenButton = [button.Picture().Sprite!, HandInOption.Pressed],
                objectToDrag = loose,
                button = button,
                particleEffect = new Poof(),
                pile = pile,
                number = number,
                avatarFront = stage.Cast.AvatarFront,
                sovi = stage.Cast.Host.Owner,
                correctAnswerParticle = twinkle.Owner,
                leftAndRightCoconut = trays,
                coconutPickClip = Sounds.PickUp,
                coconutDropClip = Sounds.Knock,
                numberPop = Sounds.Pop,
                rightCoconut = slots,
                maxRockCount = Wanted,
                rockWrongTime = stage.Each(round => round.Correction(Patter.TryAgain).Start),
            }
        );

        foreach (var (round, wanted) in stage.Rounds.Zip(Wanted))
        {
            // A given-up round first shows the wanted number of coconuts.
            round.Skip.Before.Signal(game.FillTray);
            // The final wait is as long as the controller's fade of 0.5 seconds, so the table is
            // clear before the round moves on.
            round.Skip.After.Wait(0.6).Signal(game.ClearTable).Wait(0.5);
            round.ShowsOwnAnswer = true;
            Array.ForEach(fixedOnes, coconut => round.Correct.Before.Play(coconut, Motions.Pulse));
            round.Correct.Before.Say(Patter.Count(leftCount));
            // Counts on from the full tray: after ten come 11 and 12 for a total of 12, with one
            // hop and one number for each added coconut.
            for (var count = leftCount + 1; count <= wanted; count++)
            {
                // A fresh variable in each pass. The action below runs later, and had it used
                // count it would see the loop's final value.
                var place = count - leftCount - 1;
                // The coconut is looked up only when the step plays, because the child may have
                // filled any of the slots. A solved round has enough of them for every place asked
                // for.
                round
                    .Correct.Before.Signal(() => game.OnTray(place).Play(Motions.Hop), "hop a coconut")
                    .Say(Patter.Count(count));
                round.Turns.Add(new Turn(Move.Drag(pile, RightTray), count == leftCount + 2 ? Move.Tap(button) : null));
            }
            // Follows one drag for each missing coconut, so a round for 14 has four drags and then
            // this tap.
            round.Turns.Add(new Turn(Move.Tap(button)));
            round.Correct.After.Play(monkey, Motions.Hop).Sound(Sounds.Giggle).Wait(0.7);
        }
    }

    /// <summary>
    /// Five to a row, centred on the tray. Slot 7 is column 2 and, by whole-number division, row 1,
    /// which gives (0, -0.5) times the cell size.
    /// </summary>
    private static Vector2 Offset(int slot) => Cell * new Vector2(slot % 5 - 2, 0.5f - slot / 5);

    private static SceneObject Coconut(Stage stage, Vector2 at, int slot)
    {
        var coconut = stage
            .Prop(Pictures.Coconut, at, CoconutSize)
            .AsOption(new Game379InteractionManager { objInteractionType = InteractionType.TargetObj, id = slot });
        // As wide as the distance between neighbours, so that touch areas in a row meet without
        // overlapping.
        coconut.Require<BoxCollider>().Size = new Vector2(Cell, Scenery.SmallestTarget);
        return coconut.Hidden();
    }
}
