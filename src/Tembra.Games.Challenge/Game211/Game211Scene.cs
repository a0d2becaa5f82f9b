/*
 * Builds an addition game in which the sky starts empty and the child drags stars out of a pouch
 * until it holds the sum, then presses the check mark. Build makes the star field first, because
 * the controller, the button and the steps of each round all use its objects. The controller keeps
 * the live star count, which the prompts read while a round runs. The first round is played by a
 * demonstrating hand and leads straight to its solution; the later rounds get drags for the child
 * instead. After each solution SpreadOut evens out the stars.
 */
using Tembra.Games.Challenge.Sets.Constellations;

namespace Tembra.Games.Challenge.Game211;

/// <summary>
/// At night, the child adds two groups by hanging as many stars in the sky, where an animal appears among them.
/// </summary>
public sealed class Game211Scene() : ChallengeScene(211, Setting.NightSky, new Adding(level: 3, Pictures.Star))
{
    /// <summary>
    /// Room for mistakes: a sum of 7 gets 9 places, so a child can hang too many stars and the sky
    /// does not give the answer away by being full.
    /// </summary>
    private const int SparePlaces = 2;
    private static readonly Line HangThem = new(
        "Drag that many stars into the sky.",
        "Arrastra esa cantidad de estrellas al cielo."
    );

    public override Sprite Icon => Pictures.Star;

    protected override Line Story =>
        new("There are animals hiding in the night sky!", "¡Hay animales escondidos en el cielo!");

    protected override int RoundCount => 6;

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.Nothing);
        (stage.Rules.isFirstOppTutorial, stage.Demonstrates, stage.HowToPlay) = (true, true, Patter.PressGreen);
        stage.Subjects(new() { Area = new(new(-4.9f, -3.8f), new(1.6f, -1.3f)), On = FrameShapes.Jar(Hue.Yellow) });
        var field = new StarField(
            stage,
            () => new Game_211_InteractionManager(),
            round => Sum(round.Lesson) + SparePlaces,
            [Pictures.Butterfly, Pictures.Rabbit, Pictures.Swan, Pictures.Crab, Pictures.Horse, Pictures.Fish],
            isPouchFull: true
        );
        var game = stage.Controller(
            new Game_211_ChallengeController
            {
                stars = field,
                starObjList = [.. field.Stars.Select(stars => new OppStarHolderAdd(stars))],
                bagRenderer = field.pouchObj.Picture(),
                glowRenderer = field.Glow,
                starUpperLimitRef = field.Limit,
                noOfStarsToDragEachOpp = stage.Each(round => Sum(round.Lesson)),
            }
        );
        // The button can be wired up only now, since its handler belongs to the controller, which
        // itself needs the field.
        field.checkMark.Tapped = game.OnCheckButtonClick;
        field.checkMark.Owner.Hidden();
        foreach (var round in stage.Rounds)
        {
            Steps.Together([round.Question.Speech, round.Prompt.Speech]).Say(HangThem);
            // Else a child who has done so would hang up as many again.
            round.PromptsInstead(Patter.PressGreen, when: () => game.activeStarCountInTheSky == Sum(round.Lesson));
            field.WrongAnswers[round.Index].Speech.Say(Patter.TryAgain + round.Lesson.Reminder);
            SpreadOut(round, field.Stars[round.Index], Sum(round.Lesson));
            // The places are in filling order, so the first ones, as many as the sum, are those
            // that a right answer has filled.
            field.Reveals(round, field.Stars[round.Index][..Sum(round.Lesson)]);
            if (round.Number > 1)
                field.Takes(round, Move.Drag(field.pouchObj, StarField.Middle), Sum(round.Lesson));
        }

        // What the demonstrating hand takes out. The pouch hides it.
        var inPouch = stage.Prop(field.colouredStarList[0], field.pouchObj.Position, size: 0.95f, order: -1);
        var first = stage.Rounds[0];
        // Each drag ends by showing the star that waits at that place, so the hand can carry the
        // same star from the pouch every time.
        foreach (var star in field.Stars[0][..Sum(first.Lesson)])
            first.Question.After.Demonstrate(Move.Drag(inPouch, star.Position)).Show(star).Sound(Sounds.Ding);
        // The button must appear before the hand can tap it. ActivateCheckMark shows it but leaves
        // it not interactable.
        first.Question.After.Signal(game.ActivateCheckMark).Demonstrate(Move.Tap(field.checkMark.Owner));
        first.Question.Then(first.Correct);
        // The demonstration lasts nearly as long as an absent child is waited for.
        stage.Intro.After.Signal(() => GameController.CallOnInactivityStartDelegate(true), "watch the child anew");
    }

    /// <summary>
    /// Closes the ring, in which there was room for more stars than were asked for.
    /// </summary>
    private static void SpreadOut(StagedRound round, SceneObject[] places, int count)
    {
        const double Time = 0.6;
        for (var star = 0; star < count; star++)
        {
            // With 4 stars on 6 places the stars belong at 0, 1.5, 3 and 4.5. Star 1 thus goes to
            // place 1 and half of the way on to place 2.
            var (place, onward) = ((int)MathF.Floor(Way(star)), Way(star) % 1);
            var next = places[(place + 1) % places.Length].Position;
            round.Solved.Before.Move(places[star], Vector2.Lerp(places[place].Position, next, onward), Time);
        }
        round.Solved.Before.Wait(Time);

        float Way(int star) => (float)star * places.Length / count;
    }

    /// <summary>
    /// Adds up the groups, so 3 and 4 give 7. The number of places, the stars wanted, the prompts
    /// and the reveal all use this one sum and so agree.
    /// </summary>
    private static int Sum(Round round) => round.Quantities.Sum(group => group.Count);
}
