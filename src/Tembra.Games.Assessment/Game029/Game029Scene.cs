/*
 * Builds a train for each round, with an empty car and a drop zone wherever the lesson shows a
 * gap, and a hidden loaded car over it for the controller to reveal. Lay collects the zones and
 * loaded pictures in two lists, and Offer links every card to all of them by index. The right
 * answers must therefore come first and in the order of the gaps. The train waits off to the side,
 * rolls in before the question, and leaves once all the right answers are in.
 */
using Tembra.Art.Sketching;
using Tembra.Games.Sets.NumberTrains;

namespace Tembra.Games.Assessment.Game029;

/// <summary>A number train stops in the meadow, and the child loads its two empty cars.</summary>
public sealed class Game029Scene() : CheckUpScene(29, Setting.Meadow.Cleared, new TwoMissingNumbers(level: 1))
{
    private const float Rails = -0.95f;
    private const float CarPitch = 2.15f;

    /// <summary>The middle of the train, whose engine stands clear of the guide.</summary>
    private const float Middle = 0.35f;
    private const float CardSize = 1.7f;

    /// <summary>
    /// From an option's number to its place in the row, by round. The first two options are the right ones.
    /// </summary>
    private static readonly int[][] Orders =
    [
        [2, 0, 1, 3],
        [1, 3, 0, 2],
        [3, 1, 2, 0],
        [0, 2, 3, 1],
        [2, 1, 0, 3],
    ];

    private static readonly Sprite Track = Drawn.Sprite("track", s => s.Track(0, 0, 1320));

    public override Sprite Icon => Pictures.Train;

    protected override Line Story => new("Here comes the number train!", "¡Aquí viene el tren de los números!");

    protected override void Build(Stage stage)
    {
        stage.Rules.gameType = GameCategory.DragDrop;
        stage.HowToPlay = new Line("Drag each one onto its empty car.", "Arrastra cada uno a su vagón vacío.");
        stage.OwnSubjects();
        stage.Prop(Track, new Vector2(0, Rails), parent: stage.Backdrop, order: -15);
        foreach (var round in stage.Rounds)
            Lay(stage, round);
        stage.BringsFullTrain(Rails, length: 10.9f);
        stage.Controller(new EE_Game_029_RefreshChallengeController());
    }

    private static void Lay(Stage stage, StagedRound round)
    {
        var train = new SceneObject("Train", round.Group);
        stage.Standing(Pictures.Train, new Vector2(Middle - 2 * CarPitch - 0.2f, Rails), size: 2.5f, train, order: -7);
        List<SceneObject> places = [];
        List<SceneObject> pictures = [];
        foreach (var (index, shown) in round.Lesson.Shown.Index())
        {
            var car = Holders.TrainCar(Hue.At(round.Index + index));
            // Index 1 sits at Middle, and the others are one pitch apart: index 0 is at x = -1.8,
            // index 2 at 2.5.
            var at = new Vector2(Middle + CarPitch * (index - 1), Rails + 0.95f);
            var isGap = shown.Name == Choices.Gap.Name;
            var wagon = stage
                .Prop(isGap ? car.Sprite : car.With(shown), at, size: 2.3f, train, order: -7)
                .OnShadow(order: -8);
            if (isGap)
            {
                // The number of places found so far picks the answer, so the first gap takes
                // Right[0] and the second Right[1]. It must be read before this gap's own place is
                // added below.
                var loaded = car.With(round.Lesson.Right[places.Count].Picture);
                pictures.Add(stage.Prop(loaded, at, size: 2.3f, wagon, order: 1).Hidden());
                places.Add(stage.DropZone(at + new Vector2(0, 0.16f), Choices.Gap, size: 1, train));
            }
        }
        Offer(stage, round, places, pictures);

        // Moved away only after all its parts have been placed for the stop, so that bringing the
        // train back to zero puts every car and drop zone where it belongs.
        train.Position = new Vector2(14, 0);
        round.Question.Before.Sound(Sounds.Chug).Move(train, Vector2.Zero, seconds: 1.5).Wait(1.5);
        // This section ends the opportunity through EECorrectAnswerFinished. The jump to it
        // depends on HasAllCorrectAnswers, so that the train does not drive off with a gap still
        // open.
        var leaving = round.Section("the train leaves", game => game.EECorrectAnswerFinished);
        round.Correct.After.GoTo(leaving, when: () => stage.Game.HasAllCorrectAnswers);
        leaving.After.Sound(Sounds.TrainWhistle).Move(train, new Vector2(-14, 0), seconds: 1.5).Wait(1.5);
    }

    /// <summary>
    /// Makes the cards and the expected turns. Needs places and pictures to be of equal length and
    /// in the same order.
    /// </summary>
    private static void Offer(Stage stage, StagedRound round, List<SceneObject> places, List<SceneObject> pictures)
    {
        var row = Layout.Row(y: -3.6f, width: 9).Places(Orders[0].Length, round.Index);
        // Right choices come before wrong ones, which is what makes index < places.Count a test
        // for a right card. Orders then mixes them on screen: in the first round, card 0 goes to
        // place 2 and card 1 to place 0.
        foreach (var (index, choice) in round.Lesson.Right.Concat(round.Lesson.Wrong).Take(row.Length).Index())
        {
            var card = stage.Standing(Card(choice), row[Orders[round.Index][index]], CardSize, round.Group);
            card.AsOption(new EE_Game_029_RefreshInteractionManager()).Picture().Alpha = 0;
            // Every card lists all the places, because the controller takes its places from the
            // first option and looks up pictures by target. Only the place with the card's own
            // index is correct, so with two gaps cards 2 and 3 match none.
            round.Offer(card, choice, isRight: index < places.Count).Record.targetObjData =
            [
                .. places.Select(
                    (place, gap) =>
                        new TargetObjData
                        {
                            targetObject = place,
                            isCorrectTarget = gap == index,
                            spriteObject = pictures[gap],
                        }
                ),
            ];
        }
        // Each turn pairs the right drag with a wrong one to the same place. With two gaps, turn 0
        // uses cards 0 and 2, turn 1 cards 1 and 3, so there must be at least as many wrong cards
        // as gaps.
        foreach (var (gap, place) in places.Index())
            round.Turns.Add(
                new Turn(
                    Move.Drag(round.Options[gap].Object, place),
                    Move.Drag(round.Options[places.Count + gap].Object, place)
                )
                {
                    WrongEndsIt = true,
                }
            );
    }

    /// <summary>
    /// The cast needs the choice's value to be a whole number, as the lesson's numbers are.
    /// </summary>
    private static Sprite Card(Choice choice) => Cards.Numeral((int)choice.Value, Hue.Orange);
}
