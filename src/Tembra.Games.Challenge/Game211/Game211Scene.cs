using Tembra.Games.Sets.Constellations;

namespace Tembra.Games.Challenge.Game211;

/// <summary>
/// At night, the child adds two groups by hanging as many stars in the sky, where an animal appears among them.
/// </summary>
public sealed class Game211Scene() : ChallengeScene(211, Setting.NightSky, new Adding(level: 3, Pictures.Star))
{
    private const int SparePlaces = 2;
    private static readonly Bounds Jars = new(new(-4.9f, -3.8f), new(1.6f, -1.3f));
    private static readonly Line HangThem = new(
        "Drag that many stars into the sky.",
        "Arrastra esa cantidad de estrellas al cielo."
    );
    private static readonly Line PutBack = new(
        "Drag some back into the pouch.",
        "Arrastra algunas de vuelta a la bolsa."
    );

    public override Sprite Icon => Pictures.Star;

    protected override Line Story =>
        new("There are animals hiding in the night sky!", "¡Hay animales escondidos en el cielo!");

    protected override int RoundCount => 6;

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.Nothing);
        (stage.Rules.isFirstOppTutorial, stage.Demonstrates, stage.HowToPlay) = (true, true, Patter.PressGreen);
        stage.Subjects(new() { Area = Jars, On = FrameShapes.Jar(Hue.Yellow) });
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
        stage.Play.Add(new StarsFromJars { Jars = Jars, Game = game });
        field.checkMark.Tapped = game.OnCheckButtonClick;
        field.checkMark.Owner.Hidden();
        foreach (var round in stage.Rounds)
        {
            Steps.Together([round.Question.Speech, round.Prompt.Speech]).Say(HangThem);
            round.PromptsInstead(StarField.TooMany + PutBack, when: () => game.IsToPutSomeBack);
            round.PromptsInstead(Patter.PressGreen, when: () => game.HasHungEnough);
            var wrong = field.WrongAnswers[round.Index];
            wrong.Speech.Say(Patter.TryAgain + round.Lesson.Reminder);
            var tooMany = round.Section("too many", flow => flow.IncorrectAnswerFinished);
            tooMany.Speech.Say(StarField.TooMany + round.Lesson.Reminder + PutBack);
            wrong.Before.GoTo(tooMany, when: () => game.HasMovedTooMany);
            SpreadOut(round, field.Stars[round.Index], Sum(round.Lesson));
            field.Reveals(round, field.Stars[round.Index][..Sum(round.Lesson)]);
            if (round.Number > 1)
                AddTurns(round, Move.Drag(field.pouchObj, field.Sky), Move.Tap(field.checkMark.Owner));
        }

        // What the demonstrating hand takes out. The pouch hides it.
        var inPouch = stage.Prop(field.colouredStarList[0], field.pouchObj.Position, size: 0.95f, order: -1);
        var first = stage.Rounds[0];
        foreach (var star in field.Stars[0][..Sum(first.Lesson)])
            first.Question.After.Demonstrate(Move.Drag(inPouch, star.Position)).Show(star).Sound(Sounds.Ding);
        first.Question.After.Signal(game.ActivateCheckMark).Demonstrate(Move.Tap(field.checkMark.Owner));
        first.Question.Then(first.Correct);
        // The demonstration lasts nearly as long as an absent child is waited for.
        stage.Intro.After.Signal(() => GameController.CallOnInactivityStartDelegate(true), "watch the child anew");
    }

    /// <summary>The mistake is one star too few.</summary>
    private static void AddTurns(StagedRound round, Move hang, Move check)
    {
        round.Turns.AddRange(Enumerable.Repeat(new Turn(hang), Sum(round.Lesson) - 1));
        round.Turns.AddRange(new Turn(hang, check), new Turn(check));
    }

    /// <summary>
    /// Closes the ring, in which there was room for more stars than were asked for.
    /// </summary>
    private static void SpreadOut(StagedRound round, SceneObject[] places, int count)
    {
        const double Time = 0.6;
        for (var star = 0; star < count; star++)
        {
            var (place, onward) = ((int)MathF.Floor(Way(star)), Way(star) % 1);
            var next = places[(place + 1) % places.Length].Position;
            round.Solved.Before.Move(places[star], Vector2.Lerp(places[place].Position, next, onward), Time);
        }
        round.Solved.Before.Wait(Time);

        float Way(int star) => (float)star * places.Length / count;
    }

    private static int Sum(Round round) => round.Quantities.Sum(group => group.Count);
}
