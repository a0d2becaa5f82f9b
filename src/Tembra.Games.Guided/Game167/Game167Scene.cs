namespace Tembra.Games.Guided.Game167;

/// <summary>At the lagoon, the child stacks rocks taller or shorter than a visitor, and then knocks the tower down.</summary>
public sealed class Game167Scene() : GuidedScene(167, Setting.Lagoon, new TallerAndShorter(level: 1))
{
    private static readonly Line Stack = new(
        "Drag the rocks onto the red mat, one at a time.",
        "Arrastra las piedras al tapete rojo, una por una."
    );

    public override Sprite Icon => Pictures.Rock;
    protected override Line Story =>
        new("These flat rocks are just right for stacking!", "¡Estas piedras planas son perfectas para apilar!");

    protected override void Build(Stage stage)
    {
        stage.OwnSubjects();
        stage.Effects.shouldOptionsFadeInOnStart = false;
        stage.OpensOnCover = true;
        var yard = new RockYard(stage);
        stage.Rules.tutorialHandObject = yard.Hand;
        var button = stage.GreenButton().AsOption(new GPGame167_InteractionManager());
        button.Add(
            new Animator
            {
                States = new AnimationSet().OnTrigger("startPulsate", Pulsing).OnTrigger("stopPulsate", null),
            }
        );
        var size = button.Picture().LocalBounds.Size;
        var afterFirstRock = stage.Each(round => round.Section("first rock", game => game.PromptFinished));
        var game = stage.Controller(
            new GPGame167_ChallengeController
            {
                greenButton = [Controls.GreenButtonPressed.Fitted(size.X, size.Y), button.Picture().Sprite!],
                pileStones = yard.PileStones,
                towerStone = yard.Slots,
                rockTower = yard.Tower,
                rockTowerDragObject = yard.Handle,
                rockTowerHighlight = yard.Highlight,
                rockTowerShadow = yard.Shadow,
                rockPile = yard.Pile,
                maxRocksInTower = RockYard.MostRocks,
                stoneTowerDrop = Sounds.Knock,
                stoneOnPileDrop = Sounds.Thud,
                numberClip =
                [
                    .. Enumerable.Range(1, Needed(stage.Rounds[0])).Select(number => stage.Clip(Patter.Count(number))),
                ],
                stoneReferenceCount = stage.Each(round => new StoneData(
                    Needed(round),
                    IsTaller(round),
                    afterFirstRock[round.Index].Start
                )),
                referenceObjects = stage.Each(round => yard.Reference(round.Lesson.Shown[0], Height(round))),
            }
        );
        yard.Tower.Add(new Tappable { Tapped = game.BurstRockTower, When = () => game.allowToBurstRockTower });
        foreach (var round in stage.Rounds)
        {
            round.Offer(button, round.Lesson.Right[0], isRight: true);
            afterFirstRock[round.Index].Speech.Say(Patter.PressGreen);
            Write(round, game, yard);
            AddTurns(round, game, yard, button);
        }
        stage.ForgiveMistakes();
    }

    private static AnimationClip Pulsing =>
        new AnimationClip("pulsing", 0.8f, ClipEnd.Loop).Scale("", (0, 1), (0.4f, 1.12f), (0.8f, 1));

    private static int Height(StagedRound round) => round.Lesson.Quantities[0].Count;

    private static int Needed(StagedRound round) => (int)round.Lesson.Right[0].Value;

    private static bool IsTaller(StagedRound round) => Needed(round) > Height(round);

    private static void Write(StagedRound round, GPGame167_ChallengeController game, RockYard yard)
    {
        var (lesson, waiting) = (round.Lesson, round.Section("nothing built yet, or all built by the host"));
        round.Data.challangeData.challangeAutoCompleteTime = waiting.Start;
        round.Prepare(yard.Restack);
        round.Question.Before.Signal(game.SetRockPileInteractionObject);
        if (round.Number == 1)
        {
            round.Question.Speech.Say(Patter.WatchMe);
            round.Question.End = game.EnableRockInteractionInTutorial;
            waiting.Speech.Wait(1).Say(new("Now press the green button.", "Ahora toca el botón verde."));
            waiting.End = game.QuestionFinished;
        }
        else
        {
            round.Question.Speech.Say(round.Number == 2 ? Stack : Line.Empty);
            waiting.Speech.Say(lesson.Question + Stack);
            round.Question.End = waiting.End = game.EnableRockInteraction;
        }
        round.Prompt.Speech.Say(Patter.PressGreen);
        round.FailedPrompt.Speech.Clear().Say(lesson.Wrong[0].Naming + lesson.Hint + lesson.Reminder);
        round.FailedPrompt.End = game.IncorrectAnswerFinished;
        round
            .Correct.After.Say(new("Tap the tower to knock it down!", "¡Toca la torre para tirarla!"))
            .Signal(yard.Beckon)
            .Signal(game.AllowTowerinteractionForBurst);
        round.Correct.End = game.PauseTimeline;
        round.Special.Before.Signal(yard.Topple).Sound(Sounds.Drum).Effect(Fx.Poof, yard.Shadow, 2).Wait(1.4);
    }

    private static void AddTurns(
        StagedRound round,
        GPGame167_ChallengeController game,
        RockYard yard,
        SceneObject button
    )
    {
        for (var rock = 0; round.Number > 1 && rock < Needed(round); rock++)
            round.Turns.Add(
                new Turn(
                    Move.Drag(yard.PileStones[rock % yard.PileStones.Length], yard.Highlight),
                    rock == 1 && IsTaller(round) ? Move.Tap(button) : null
                )
            );
        round.Turns.Add(new Turn(Move.Tap(button)));
        round.Turns.Add(new Turn(Move.Tap(yard.Tower)) { When = () => game.allowToBurstRockTower });
    }
}
