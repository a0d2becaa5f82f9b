/*
 * The same three penguins serve every round: Build creates them once, and each round only offers
 * them with other letters. The controller puts them back at their starting places and changes the
 * boards when a challenge starts, while a Lapping on each penguin is tied to that controller. A
 * fourth penguin with a trophy stays apart from the race until the ending. For each round, a small
 * penguin also waits hidden below the bridge and enters when that round is solved or skipped.
 */
using Tembra.Art.Sketching;
using Tembra.Games.Challenge.Sets.Penguins;

namespace Tembra.Games.Challenge.Game242;

/// <summary>
/// On the ice, penguins race letters round and round over a bridge, and each one that is caught comes down to cheer.
/// </summary>
public sealed class Game242Scene() : ChallengeScene(242, Setting.Ice.Cleared, new LetterNames(level: 2))
{
    private const int Racers = 3;
    /// <summary>
    /// Both the distance between racers and the width of each one's tap area, so neighbouring areas
    /// meet without overlapping.
    /// </summary>
    private const float Apart = 2.9f;
    private const float Track = -0.45f;
    private const float BoardLevel = 2.4f;
    private const float Clearing = 6.4f;
    private const double RaceTime = 24;
    private const double WinnersEntryTime = 0.8;

    private static readonly Sprite Bridge = Drawn.Sprite(
        "bridge of ice",
        s =>
        {
            var arches = Forms.Oval(0, 140, 150, 94) + Forms.Oval(360, 140, 150, 94).Paired;
            s.Bold(Forms.Box(-660, 0, 1320, 140) - arches, 0x6DB8E8, 6);
            s.Bold(Forms.Box(-660, -8, 1320, 30), Ink.White, 4);
        }
    );

    public override Sprite Icon => Pictures.Penguin;

    protected override Character Host => Character.Tazlo;

    protected override Line Story =>
        new("The penguins are running a letter race!", "¡Los pingüinos corren una carrera de letras!");

    protected override int RoundCount => 10;

    protected override void Build(Stage stage)
    {
        stage.Prop(Bridge, new Vector2(0, Track), parent: stage.Backdrop, order: -12);
        // The racers queue up from the edge, each 2.9 further along than the one before: at Edge,
        // Edge + 2.9 and Edge + 5.8.
        SceneObject[] racers =
        [
            .. Enumerable
                .Range(0, Racers)
                .Select(place => Penguin(stage, Hue.At(place), Lapping.Edge + Apart * place, stage.Play)),
        ];
        // The winner is built like a racer but under its own root, outside stage.Play. It shows a
        // trophy in place of a letter, and its collider is off so that it takes no taps.
        var winner = Penguin(stage, Hue.Yellow, Lapping.Edge, new SceneObject("Last run"));
        (winner.Part(OptionPart.Picture).Picture().Sprite, winner.Require<Collider>().Enabled) = (
            Pictures.Trophy.Sprite.Fitted(1.3f, 1.3f),
            false
        );
        // The arrays made with stage.Each hold one entry for each round, and the controller reads
        // them at ChallengeId - 1.
        var game = stage.Controller(
            new Game_242_2A_ChallengeController
            {
                allPenguins = racers,
                VroomSound = Sounds.Whoosh,
                tazloHost = stage.Rig.Voice,
                alt_tazloHost = stage.Rig.PausedVoice,
                TazloMouthSprite = stage.Cast.Host.Mouth,
                controllerManager = stage.Each(round => new PenguinControllerManager(
                    PenguinArt.Gaits,
                    stage.Clip(round.Lesson.Question)
                )),
                penguinLetterManager = stage.Each(round => new PenguinLetterManager(
                    [.. racers.Select(racer => racer.Part(OptionPart.Picture))],
                    [.. round.Mixed(Racers).Select(choice => choice.Picture.Fitted(1.3f, 1.3f))]
                )),
                lastOppPenguin = winner.Require<WalkingPenguin>(),
            }
        );
        game.lastOppPenguin.Enabled = false;
        // This has to follow the creation of the controller, which each Lapping refers to.
        Array.ForEach(racers, racer => racer.Add(new Lapping { Game = game }));
        stage.HowToPlay = new("Tap it as it goes by.", "Tócala cuando pase.");
        stage.Effects.shouldWrongAnswerFade = stage.Effects.shouldWrongOptionsFadesAfterCorrectAnswer = false;
        stage.Intro.Before.Signal(game.AssigningMouthSprite);
        stage.WaitForStory(game);
        foreach (var round in stage.Rounds)
        {
            // Mixed must give the same order here as in penguinLetterManager above. Otherwise a
            // board would show one letter and be judged as another. The list names the parts that
            // fade along with the option: board, letter, body and pole.
            foreach (var (racer, choice) in racers.Zip(round.Mixed(Racers)))
                round.Offer(racer, choice, round.Lesson.Right.Contains(choice)).Data.overrideFadingSprites =
                [
                    racer,
                    racer.Part(OptionPart.Picture),
                    racer.Require<WalkingPenguin>().Body.Owner,
                    racer.Part(PenguinArt.PoleName),
                ];
            // The whole part of the distance from the middle decides the row, so places take turns
            // between front and back. A place of 3.5 gives row 1, at height -2.75 and order -3,
            // while 0.5 and -0.5 both give row 0. Abs keeps the remainder from going negative on
            // the left.
            var place = -round.FromMiddle(1);
            var row = (int)Math.Abs(place) % 2;
            var fan = stage
                .Standing(
                    Pictures.Penguin,
                    new Vector2(0.95f * place - 0.5f, row - 3.75f),
                    size: 1.85f,
                    order: -3 * row
                )
                .Hidden();
            // The card lies one step above its own penguin, yet in the back row its order of -2 is
            // still below the front row's 0.
            stage.Prop(
                Cards.Picture(round.Right.Choice.Picture, Hue.At(round.Index)),
                fan.Position + new Vector2(-0.1f, 0.65f),
                size: 0.8f,
                fan,
                order: 1 - 3 * row
            );
            // A round can end in either of two ways, and the small penguin has to enter in both,
            // or a skipped round would leave a gap in the crowd.
            Steps
                .Together([round.WalksBy(game, RaceTime, Clearing).After, round.Skip.After])
                .Enters(fan)
                .Sound(Sounds.Squeak);
        }
        // LastOppSequence stops the race before the winner moves in. LastOppPenguinRunning later
        // sets the movement going again for its run, which StopLastPenguin ends after two seconds.
        stage
            .Ending.Before.Show(winner)
            .Signal(game.LastOppSequence)
            .Move(winner, new Vector2(4.4f, BoardLevel), WinnersEntryTime);
        stage.Ending.After.Signal(game.LastOppPenguinRunning).Wait(2).Signal(game.StopLastPenguin);
    }

    /// <summary>The option is the board, and its collider takes in the penguin that carries it.</summary>
    private static SceneObject Penguin(Stage stage, Hue hue, float x, SceneObject parent)
    {
        var (top, feet) = (new Vector2(x, BoardLevel), new Vector2(x - PenguinArt.Shoulder, Track));
        // The parent stands at the starting point, so a local position of zero is the start.
        // StartChallenge relies on this to bring the racers back.
        var penguin = stage.Prop(
            Cards.Blank(hue),
            top,
            size: 2.1f,
            new SceneObject("Starting place", parent) { Position = top }
        );
        // The area is relative to the board: it reaches 1.45 to each side and down 2.85 to the
        // track, where the feet are.
        penguin.Add(BoxCollider.Over(new Bounds(new(-Apart / 2, Track - BoardLevel), new(Apart / 2, 1.05f))));
        // The gap only holds the place: StartChallenge puts a letter into this part, and Build
        // puts the trophy into the winner's.
        stage.Prop(Choices.Gap, top, parent: penguin, order: 1).Name = nameof(OptionPart.Picture);
        stage
            .Prop(Pictures.Penguin.Sprite.WithPivot(0.5f, 0.03f), feet, size: 1.75f, penguin, order: -2)
            .Add(new Animator { States = PenguinArt.Gaits[0] });
        stage.Prop(PenguinArt.SpeedLines, feet + new Vector2(0.8f), parent: penguin, order: -2).Hidden();
        stage.Prop(Controls.Tick, top + new Vector2(0.9f), parent: penguin, order: 2).Hidden();
        stage.Prop(PenguinArt.Pole(BoardLevel - Track), top, parent: penguin, order: -1);
        penguin.Add(new Animator { States = new AnimationSet().OnTrigger("Wobble", Motions.Wobble) });
        // The interaction manager is a WalkingPenguin, which is why Build can require that type
        // from racers and winner alike.
        return penguin.AsOption(new Game_242_2A_InteractionManager()).Hidden();
    }
}
