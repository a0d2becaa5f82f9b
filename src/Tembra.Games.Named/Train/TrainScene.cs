/*
 * Sets up the train challenge: it builds the wagons, the crossings and the game manager, and
 * writes the spoken sections that lead from one train to the next. Build makes the wagons first,
 * arranges them into four trains, then makes the sections whose start times the manager needs. Ask
 * then ties each round's sections back to the manager, which takes over whenever a section ends.
 * Sections and manager therefore drive each other: a section's end calls a method of the manager,
 * and the manager holds the times of the sections.
 */
using Tembra.App.Avatars;
using static Tembra.Games.Named.Train.TrainGameManager;

namespace Tembra.Games.Named.Train;

/// <summary>
/// Trains stop at the seaside crossings, and the child taps the car that is first, second, third or last.
/// </summary>
public sealed class TrainScene() : ChallengeScene(950, Setting.Coast, new PlacesOnATrain())
{
    private static readonly Line AllAboard = new("All aboard!", "¡Todos a bordo!");
    private static readonly Line NextStop = new("Let's ride to the next stop.", "Vamos a la próxima parada.");
    private static readonly Line OtherWay = new(
        "Now our train faces the other way. Look where the engine is!",
        "Ahora nuestro tren va hacia el otro lado. ¡Mira dónde está la locomotora!"
    );
    private static readonly Line OnYourOwn = new(
        "Some friends have changed places. Try this one by yourself!",
        "Algunos amigos cambiaron de lugar. ¡Ahora inténtalo tú!"
    );
    private static readonly Line LastStop = new(
        "This is our last stop. Look where the engine is!",
        "Esta es nuestra última parada. ¡Mira dónde está la locomotora!"
    );

    public override Sprite Icon => TrainArt.Engine;

    protected override Line Story =>
        new(
            "Choo choo! Here comes our train, and you are on it!",
            "¡Chu, chu! ¡Ahí viene nuestro tren, y tú vas en él!"
        );

    /// <summary>
    /// The same constant is compared with currentChallenge in Build to find the ending, so the
    /// number of rounds and that test move together.
    /// </summary>
    protected override int RoundCount => Opportunities;

    protected override void Build(Stage stage)
    {
        stage.Cast.AvatarSide.Destroy();
        // The scene opens on the empty line, and not once more when the child's wagon comes.
        stage.Cast.AvatarFront.Get<LoadSpriteLibrary>()?.Destroy();
        var railway = new Railway(stage);
        // Each wagon is made once and shared by the sequences below. The child's wagon, for
        // example, stands at index 3, 2, 4 and 1 of the four trains, while the pineapple's is in
        // only two of them.
        var (child, sovi) = (railway.AvatarWagon(), railway.HostWagon());
        var (penguin, teddy) = (railway.Carrying(Pictures.Penguin, 2), railway.Carrying(Pictures.TeddyBear, 3));
        var (owl, gift) = (railway.Carrying(Pictures.Owl, 5), railway.Carrying(Pictures.Gift, 6));
        var fruit = railway.Carrying(Pictures.Pineapple, 0);
        // Four trains need three changes. The names count from 1, the array from 0, so
        // departures[0] is "departure 1".
        var departures = Enumerable.Range(1, 3).Select(run => stage.Script.Section($"departure {run}")).ToArray();
        // The second argument of Range is a count, so these are arrivals 2, 3 and 4. No arrival 1
        // is made here.
        var arrivals = Enumerable.Range(2, 3).Select(run => stage.Script.Section($"arrival {run}")).ToArray();
        var game = stage.Loop(
            new TrainGameManager
            {
                gameData = stage.Rules,
                trainSequence1 = [penguin, sovi, gift, child, teddy],
                trainSequence2 = [sovi, fruit, child, owl, penguin],
                trainSequence3 = [gift, owl, teddy, sovi, child],
                trainSequence4 = [teddy, child, penguin, fruit, sovi],
                trainHolder = railway.BuildTrain(PlacesOnATrain.Cars.Count),
                crossings = railway.BuildCrossings(),
                myCamera = Camera.Main.Owner,
                changeTimeone = departures[0].Start,
                changeTimetwo = departures[1].Start,
                changeTimethree = departures[2].Start,
                thirdOpStartPont = arrivals[0].Start,
                fifthOPStartPoint = arrivals[1].Start,
                sixthOpStartPoint = arrivals[2].Start,
            }
        );
        // Ask captures the manager, so this has to follow its creation.
        stage.Rig.Root.Add(new TrainChallengeController { ChallangeData = stage.Each(round => Ask(round, game)) });

        stage.Intro.Before.Sound(Sounds.TrainWhistle).Wait(1);
        stage.Intro.End = game.IntroFinish;
        // The second departure doubles as the way out: once currentChallenge equals Opportunities,
        // it jumps to the ending before its own speech is heard.
        departures[1].Before.GoTo(stage.Ending, when: () => game.currentChallenge == Opportunities);
        foreach (var departure in departures)
            departure.Speech.Say(AllAboard).Sound(Sounds.TrainWhistle).Signal(game.TrainStart).Wait(3.5).Say(NextStop);
        // Zip pairs by position and stops at the shorter list, so a new arrival without a line
        // would get neither speech nor end.
        foreach (var (arrival, line) in arrivals.Zip([OtherWay, OnYourOwn, LastStop]))
        {
            arrival.Speech.Wait(0.6).Say(line);
            // A combined delegate runs in order: the train is stopped before the manager checks
            // which round to start.
            arrival.End = (Action)game.TrainStop + game.CheckOpToStart;
        }
        stage.Ending.After.Sound(Sounds.TrainWhistle);
        stage.Ending.End = game.TrainStart;
    }

    private static TrainChallengeController.TrainChallengeData Ask(StagedRound round, TrainGameManager game)
    {
        // The lesson's right value serves as an index into inGameSequence as well as the correct
        // ID, so it must lie within the train.
        var (lesson, place) = (round.Lesson, (int)round.Lesson.Right[0].Value);
        // In the first HelpedOpportunities rounds the explanation replaces the question's usual
        // speech, so the child hears it before answering. Later rounds keep the question as it
        // was.
        if (round.Index < HelpedOpportunities)
            round.Question.Speech.Clear().Wait(0.5).Say(lesson.Explanation).Wait(0.6);
        (round.Question.End, round.Prompt.End) = (game.QuestionFinish, game.PromptFinish);
        (round.Correct.End, round.Skip.End) = (game.CorrectFinish, game.SkipFinish);

        // The wagons exist only once their train has been sent.
        round.Prepare(() =>
            round.Turns.Add(
                new Turn(
                    Move.Tap(game.inGameSequence[place].Owner),
                    Move.Tap(game.inGameSequence[(place + 2) % game.inGameSequence.Count].Owner)
                )
            )
        );
        // The manager's side of the round: where to jump for each outcome. The wrong answer's
        // section is made here, and only its start is kept.
        return new()
        {
            myCorrectID = place,
            setUpTime = round.Question.Start,
            opPromTime = round.Prompt.Start,
            coTimeOnTL = round.Correct.Start,
            skipTimeOnTL = round.Skip.Start,
            inCoTimeOnTL = round.CorrectionByPlace(game, PlacesOnATrain.Cars, game.IncorrectFinish).Start,
        };
    }
}
