/*
 * Builds each round's train where it will stand, then scripts it to start off stage, roll in, and
 * leave once the round is solved. SetOut fills the cars with numbers or drop zones first and deals
 * four crates after that, because a right crate is tied to a gap that must already exist. Drops go
 * to Game_020_ChallengeController, which switches a filled target off and holds back the feedback
 * until no right answer is missing.
 */
using Tembra.Games.Sets.NumberTrains;

namespace Tembra.Games.Challenge.Game020;

/// <summary>
/// By the sea, the child loads the two missing numbers onto a train, which then steams off and makes way for the next.
/// </summary>
public sealed class Game020Scene() : ChallengeScene(20, Setting.Coast, new TwoMissingNumbers(level: 1))
{
    private const float CarWidth = 2.6f;
    private const float Rails = -0.5f;
    private const float OffStage = 15;
    private const double RideTime = 1.4;

    public override Sprite Icon => Pictures.Train;

    protected override Line Story =>
        new("The number train cannot leave until it is full!", "¡El tren de los números no sale hasta que esté lleno!");

    protected override void Build(Stage stage)
    {
        stage.Controller(new Game_020_ChallengeController());
        stage.OwnSubjects();
        stage.Prop(Viaduct.Picture, new Vector2(0, Rails), parent: stage.Backdrop, order: -20);
        (stage.Rules.gameType, stage.Effects.shouldWrongOptionsFadesAfterCorrectAnswer) = (
            GameCategory.DragDrop,
            false
        );
        stage.HowToPlay = new Line("Drag each one to its car.", "Arrastra cada uno a su vagón.");
        foreach (var round in stage.Rounds)
            SetOut(stage, round);
        stage.BringsFullTrain(Rails, length: 15);
    }

    private static void SetOut(Stage stage, StagedRound round)
    {
        var train = new SceneObject("Train", round.Group);
        stage.Prop(
            Pictures.Train.Sprite.WithPivot(0.5f, 0.05f),
            new Vector2(-5.3f, Rails),
            size: 2.9f,
            train,
            order: -7
        );
        List<SceneObject> gaps = [],
            numbers = [];
        // Cars step by 2.6 from the left: places 0, 1 and 2 stand at x -2.6, 0 and 2.6, behind the
        // engine at -5.3.
        foreach (var (place, shown) in round.Lesson.Shown.Index())
        {
            var car = stage.Prop(
                Holders.TrainCar(Hue.At(round.Index + place)),
                new Vector2(CarWidth * (place - 1), Rails + 1.1f),
                CarWidth,
                train,
                order: -7
            );
            var load = car.Position + Vector2.UnitY * 0.2f;
            if (shown.Name == Choices.Gap.Name)
                gaps.Add(stage.DropZone(load, shown, size: 1.4f, train));
            else
                numbers.Add(stage.Prop(shown, load, size: 1.4f, train));
        }
        foreach (var (place, choice) in round.Mixed(4).Index())
        {
            var crate = stage
                .Prop(Holders.Crate.With(choice.Picture), new Vector2(2.4f * place - 3.6f, -3), size: 1.7f, round.Group)
                .AsOption();
            var option = round.Offer(crate, choice, round.Lesson.Right.Contains(choice));
            // The gaps must come in the same order as their numbers in Right. For a wrong choice
            // IndexOf gives -1, which ElementAtOrDefault turns into null, so that crate has no gap
            // of its own.
            var own = gaps.ElementAtOrDefault(round.Lesson.Right.ToList().IndexOf(choice));
            option.DropsOn(
                gaps,
                own,
                own is null ? null : stage.Prop(choice.Picture, own.Position, size: 1.4f, train).Hidden(),
                round.Correction(choice.Naming)
            );
            if (own is null)
                continue;
            // Only the first turn gets a second move, to the other gap. Single throws unless there
            // is exactly one other, so a lesson must leave out two numbers.
            round.Turns.Add(
                new Turn(
                    Move.Drag(crate, own),
                    round.Turns.Count == 0 ? Move.Drag(crate, gaps.Single(gap => gap != own)) : null
                )
            );
            var filled = option.Record.targetObjData[0].spriteObject!;
            numbers.Add(filled);
            round.Skip.Before.Show(filled);
        }
        // The filled numbers were added in crate order, after the printed ones. Sorting by x
        // brings back their order along the train.
        round.Solved.Speech.PicksOut([.. numbers.OrderBy(number => number.Position.X)], round.Lesson.Explanation);
        // The cars were laid out with the train at zero, so the move back to zero puts them in
        // their places.
        round.Prepare(() => train.Position = Vector2.UnitX * OffStage);
        round.Question.Before.Sound(Sounds.Chug).Move(train, Vector2.Zero, RideTime).Wait(RideTime);
        round.Correct.Before.Signal(() => stage.Game.FadeAllOptions(stage.Effects.fadeSpeed), "clear the crates");
        round.Solved.After.Sound(Sounds.TrainWhistle).Move(train, -Vector2.UnitX * OffStage, RideTime).Wait(RideTime);
    }
}
