/*
 * Turns the lists in Plans into a playable game: the spoken directions, the order in which tasks
 * fall due, the moves of each turn and the section that answers every task at every point. Build
 * first creates the Cockpit, then the controller that shares its records, and last fills in those
 * records round by round. Sections are handed over as start times in arrays, which the controller
 * indexes by challenge or by the task that is due. At the end the view returns and the rocket
 * leaves.
 */
using static Tembra.Games.Challenge.Game111.Game_111_ChallengeController;

namespace Tembra.Games.Challenge.Game111;

/// <summary>The child makes the spaceship ready for take-off, doing each list of jobs in the order told.</summary>
public sealed class Game111Scene()
    : ChallengeScene(111, Setting.SpaceStation.Without("earth", "planet"), new FollowingDirections(level: 3))
{
    /// <summary>
    /// By challenge, the tasks in order. The switch and the door have no section, so neither can come last.
    /// </summary>
    private static readonly int[][] Plans =
    [
        [0, Wrench],
        [1, Wrench, 2],
        [3, Switch, Wrench],
        [4, 5, Wrench],
        [DoorPart, Door, CheckMark],
    ];

    private static readonly Line[] Order = [new("First", "Primero"), new("Next", "Luego"), new("Then", "Después")];

    public override Sprite Icon => Pictures.Rocket;

    protected override Line Story => new("Our spaceship needs fixing!", "¡Hay que arreglar nuestra nave!");

    protected override Round Adapted(Round round, int challenge)
    {
        // Challenges count from 1 and Plans from 0.
        var directions = Directions(challenge - 1);
        return round with { Question = directions, Reminder = directions };
    }

    protected override void Build(Stage stage)
    {
        (stage.Rules.gameType, stage.Rules.timeoutType) = (GameCategory.DragDrop, TimeoutCategory.AutoComplete);
        var cockpit = new Cockpit(stage);
        // One correction per round, found again by round.Index. A task later in the same plan gets
        // this one, and a task that is done or not in the plan gets the next.
        var tooSoon = stage.Each(round => Mistake(round, new("That one comes later.", "Eso viene después.")));
        var notNeeded = stage.Each(round =>
            Mistake(round, new("We do not need that now.", "Ahora no necesitamos eso."))
        );
        var game = stage.Controller(
            new Game_111_ChallengeController
            {
                optionInfoHolderForEachChallenge = cockpit.Tasks,
                noOfSubOppInEachChallenge = [.. Plans.Select(plan => plan.Length)],
                promptForRemainingTasks = stage.Each(Reminders),
                wrongTimeForEachOpp = notNeeded,
                switchObjTOActivate = cockpit.Lights,
                sparkleParticleEffect = Fx.Sparkle.Create(),
                wrenchData = new()
                {
                    wrench = cockpit.Tasks[Wrench].TrayObjs,
                    initialPosOfWrentch = cockpit.Tasks[Wrench].TrayObjs.Position,
                    correctSubOppIDInEachChallenge = [.. Plans.Select(plan => Array.IndexOf(plan, Wrench) + 1)],
                    targetPosOfWrenchInEachOpp = cockpit.WrenchTargets,
                    wrenchReactionTime = stage.Each(round => new WrenchJumpTime(
                        Reactions(stage, round, Wrench, tooSoon[round.Index], notNeeded[round.Index])
                    )),
                },
                objectReactionAudioSource = new SceneObject("Wrench sound").Sounding(Sounds.Motor),
                robotServo = Sounds.Robot,
            }
        );

        foreach (var round in stage.Rounds)
        foreach (var (step, id) in Plans[round.Index].Index())
        {
            // A record has room for one challenge and one place in it, so a task may stand in one
            // plan only. The wrench is the exception: its record is overwritten here again and
            // again, and the controller sets it anew for each challenge.
            var task = cockpit.Tasks[id];
            (task.correctOppID, task.correctSeqID, task.onAutoCompleteEvent) = (
                round.Number,
                step + 1,
                Helper(game, id)
            );
            // The wrench has its reactions by challenge in wrenchData, since it returns in
            // several.
            if (id != Wrench)
                task.reactionTimeForEachSubOpp = Reactions(
                    stage,
                    round,
                    id,
                    tooSoon[round.Index],
                    notNeeded[round.Index]
                );
            // An object that is not due at the first step: no plan begins with the wrench or the
            // check mark.
            var outOfTurn = cockpit.Tasks[round.Number < DoorChallenge ? Wrench : CheckMark].TrayObjs;
            round.Turns.Add(
                new Turn(
                    task.taragetObject is { } place ? Move.Drag(task.TrayObjs, place) : Move.Tap(task.TrayObjs),
                    step == 0 ? Move.Tap(outOfTurn) : null
                )
            );
        }
        stage.Rounds[^1].Question.Before.Wait(0.6).Signal(game.MoveDoorLeftRight);
        stage.Every(round => round.Correct.Before).Signal(game.Celebrate).Sound(Sounds.Beep);
        var pad = new Vector2(2.9f, 1.75f);
        // Both rockets are children of the view, so they vanish with it in the last challenge and
        // come back with it at the end, where the flying one takes the place of the waiting one.
        var waiting = stage.Prop(Spacecraft.SmallRocket.WithPivot(0.5f, 0.5f), pad, size: 0.8f, cockpit.Screen);
        var ship = stage.Prop(Pictures.Rocket, pad, size: 0.8f, cockpit.Screen).Hidden();
        ship.Rotation = 45;
        // The door must go and the view return first, because the last challenge left the door
        // shut in the doorway and the view hidden.
        stage
            .Ending.Before.Hide(cockpit.Tasks[Door].TrayObjs)
            .Show(cockpit.Screen)
            .Say(new("Three, two, one, lift off!", "¡Tres, dos, uno, despegue!"))
            .Hide(waiting)
            .Show(ship)
            .Sound(Sounds.Rocket)
            .Play(stage.Play, Motions.SideToSide)
            .Move(ship, pad + Vector2.UnitY, 1.5);
    }

    /// <summary>The jobs of a round, from one of them on.</summary>
    private static Line Directions(int round, int from = 0) =>
        Line.Join(
            Plans[round]
                .Select(Job)
                .Zip(
                    Order,
                    (job, when) => new Line($"{when.English}, {job.English}.", $"{when.Spanish}, {job.Spanish}.")
                )
                .Skip(from)
        );

    /// <summary>By the job that is due, a prompt that leaves out what has been done.</summary>
    private static double[] Reminders(StagedRound round) =>
        [
            round.Prompt.Start,
            .. Enumerable
                .Range(1, Plans[round.Index].Length - 1)
                .Select(done =>
                {
                    var prompt = round.Section($"prompt after {done}", game => game.PromptFinished);
                    prompt.Speech.Say(Directions(round.Index, done));
                    return prompt.Start;
                }),
        ];

    /// <summary>
    /// Any id not named is taken as an index into Parts, so a new special task needs its own case
    /// here.
    /// </summary>
    private static Line Job(int id) =>
        id switch
        {
            Wrench => new("tap the wrench", $"toca {Pictures.Wrench.Spanish.The}"),
            Switch => new("tap the switch", "toca la palanca"),
            DoorPart => new("put in the key", "pon la llave dorada"),
            Door => new("slide the door shut", "desliza la puerta para cerrarla"),
            CheckMark => new("press the green button", "toca el botón verde"),
            _ => new($"put in {Cockpit.Parts[id].English.The}", $"pon {Cockpit.Parts[id].Spanish.The}"),
        };

    /// <summary>
    /// What the controller calls when a challenge is given up. Each of these has to move the count
    /// of tasks on in the end, because the controller waits for that before it starts the next. The
    /// key goes the way of the parts.
    /// </summary>
    private static Action<SceneObject> Helper(Game_111_ChallengeController game, int id) =>
        id switch
        {
            Wrench => game.AutoCompleteWrench,
            Switch => game.AutoSwitchInteraction,
            Door => game.AutoCloseDoor,
            CheckMark => game.AutoCompleteCheckMark,
            _ => game.TrayObjAutoComplete,
        };

    /// <summary>
    /// Adds a section that speaks the correction and then returns to waiting, with the prompt for
    /// the tasks still left. The result is its start time.
    /// </summary>
    private static double Mistake(StagedRound round, Line words)
    {
        var section = round.Section(
            "out of turn",
            game => () => ((Game_111_ChallengeController)game).IncorrectAnswerFinished(playPrompt: true)
        );
        section.Speech.Say(words);
        return section.Start;
    }

    /// <summary>
    /// What follows a task at each point of its challenge: praise in its turn, and otherwise a correction.
    /// </summary>
    private static double[] Reactions(Stage stage, StagedRound round, int id, double tooSoon, double notNeeded)
    {
        var (plan, done) = (Plans[round.Index], round.Section("task done", game => game.PromptFinished));
        // Input opens before the praise is spoken, so the child can go on during it.
        done.Speech.Signal(() => stage.Game.AcceptOptionInput(), "go on").Say(Patter.KeepGoing);
        // One entry for each task that may be due. In the plan [3, Switch, Wrench], the switch
        // gets too soon, done, not needed, and the wrench gets too soon, too soon, correct. A task
        // outside the plan has index -1, below every step, and so gets not needed throughout.
        return
        [
            .. plan.Select(
                (due, step) =>
                    Array.IndexOf(plan, id) < step ? notNeeded
                    : due != id ? tooSoon
                    : id == plan[^1] ? round.Correct.Start
                    : done.Start
            ),
        ];
    }
}
