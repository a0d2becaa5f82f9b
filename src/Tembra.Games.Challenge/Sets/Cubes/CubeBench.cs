using Tembra.Games.Kit.Pieces;

namespace Tembra.Games.Challenge.Sets.Cubes;

/// <summary>
/// The stage of a cube-counting game: a long table, a pile of cubes before it, and three number cards.
/// </summary>
public sealed class CubeBench
{
    public const float Top = -0.2f;
    private const float Step = 0.96f;
    private static readonly Vector2 PilePlace = new(-3.8f, -2.75f);

    private readonly Stage stage;

    /// <param name="onPile">The script of the pile.</param>
    /// <param name="onCard">Makes the script of a card.</param>
    public CubeBench(Stage stage, Hue[] hues, InteractionManager onPile, Func<InteractionManager> onCard, Holder card)
    {
        this.stage = stage;
        stage.OwnSubjects();
        Table = stage.Prop(stage.Furniture.Table(820, 110).WithPivot(0.5f, 0.97f), new Vector2(0, Top), order: -8);
        // It reaches up to what is counted, for a child may lay each cube right on its fruit.
        Table.Add(
            new BoxCollider
            {
                Size = new Vector2(10.2f, 3.8f),
                Offset = new Vector2(0, 1.1f),
                TakesPointer = false,
            }
        );
        Pile = stage.Pile(PilePlace, parent: null, hues);
        Pile.Add(
            new ObjPulse
            {
                invOmega = 1,
                amplitude = 0.04f,
                shouldPulseOnAwake = false,
            }
        );
        Handle = Pile.Handle(PilePlace, new Vector2(2.3f), onPile);
        Handle.Require<Collider>().Enabled = false;
        InHand = stage.LooseCube(hues[0], PilePlace).Hidden();
        stage.Options(
            new()
            {
                On = card,
                Size = new(2),
                Layout = Layout.Row(y: -2.8f, width: 7, x: 1.6f),
                Input = onCard,
            }
        );
    }

    public SceneObject Table { get; }
    public SceneObject Pile { get; }
    public SceneObject Handle { get; }
    public SceneObject InHand { get; }

    public static float Across(int place, int count) => (place - (count - 1) / 2f) * Step;

    /// <summary>A round's cubes in their places on the table, each in one of the hues.</summary>
    public OppTarInfoHolder Lay(StagedRound round, Hue[] hues, int firstCount, int secondCount) =>
        new(
            Array.ConvertAll(hues, CubeProps.Cube),
            [
                .. hues.Select(
                    (hue, place) =>
                        stage.LooseCube(
                            hue,
                            new Vector2(Across(place, hues.Length), Top + CubeProps.Side / 2),
                            round.Group
                        )
                ),
            ],
            firstCount,
            secondCount
        );

    /// <summary>
    /// Writes the sections of every round, and returns for each what follows its first phase and its second.
    /// </summary>
    /// <param name="tasks">From a round, what is said to open each phase, and what is then asked for.</param>
    public (Section Between, Section Asking)[] Write(
        CubeCountingController game,
        Func<StagedRound, (Line Opening, Line Task)[]> tasks
    )
    {
        var sections = stage.Each(round =>
            (Asking: stage.AskAfterActivity(round), Between: round.Section("second phase"))
        );
        foreach (var (round, (_, between)) in stage.Rounds.Zip(sections))
        {
            foreach (var (section, (opening, task)) in ((Section[])[round.Question, between]).Zip(tasks(round)))
            {
                section.Speech.Say(opening);
                section.After.Say(task);
                section.End = game.TakeInput;
            }
            foreach (
                var (index, cube) in game.TargetList[round.Index]
                    .TargetObject.Take((int)round.Lesson.Right[0].Value)
                    .Index()
            )
                round.Correct.Before.Play(cube!, Motions.Hop).Sound(Sounds.Count(index + 1)).Wait(0.15);
            round.Solved.After.Sound(Sounds.Poof).Effect(Fx.Poof, Table, 3).Signal(game.CubesDeactivation);
        }
        game.FirstQuetTime = [.. sections.Select(pair => pair.Between.Start)];
        game.SecondQueTime = [.. sections.Select(pair => pair.Asking.Start)];
        game.FirstPromptTime = stage.Each(round => Prompt(round, tasks(round)[0].Task));
        game.SecondPromptTime = stage.Each(round => Prompt(round, tasks(round)[1].Task));
        return [.. sections.Select(pair => (pair.Between, pair.Asking))];
    }

    /// <summary>Adds so many moves of a cube before a round's answer.</summary>
    public void Drags(StagedRound round, SceneObject handle, SceneObject onto, int times) =>
        stage.ComesFirst(
            round,
            Enumerable.Repeat(Move.Drag(handle, onto), times),
            () => handle.Require<IDraggable>().CanBeDragged
        );

    private static double Prompt(StagedRound round, Line task)
    {
        var prompt = round.Section("prompt for cubes", game => game.PromptFinished);
        prompt.Speech.Say(task);
        return prompt.Start;
    }
}
