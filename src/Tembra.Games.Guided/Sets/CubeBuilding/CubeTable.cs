using Tembra.Games.Kit.Pieces;

namespace Tembra.Games.Guided.Sets.CubeBuilding;

/// <summary>
/// The stage of a cube-building game: a long table with a row of places, a pile, and two framed cards.
/// </summary>
public sealed class CubeTable
{
    public const float Top = 0.2f;
    private const float Step = 1;
    private const float CardSize = 2;
    private static readonly Vector2 PilePlace = new(-3.7f, -2.6f);
    private static readonly Line LetMeHelp = new("Watch. I will move one.", "Mira. Yo muevo uno.");

    private readonly Stage stage;

    /// <param name="row">The colours of the cubes that the child lays.</param>
    public CubeTable(Stage stage, Hue[] row, Func<InteractionManager> input)
    {
        this.stage = stage;
        stage.OwnSubjects();
        stage.Effects.shouldWrongAnswerFade = false;
        Table = stage.Prop(stage.Furniture.Table(800, 130).WithPivot(0.5f, 0.97f), new Vector2(0, Top), order: -8);
        Table.Add(new BoxCollider { Size = new Vector2(10, 2), TakesPointer = false });
        Pile = stage.Pile(PilePlace, Building.Group, [.. row.Distinct()]);
        InHand = stage.LooseCube(row[0], PilePlace).Hidden();
        InHand.Picture().Enabled = false;
        Row =
        [
            .. row.Select((hue, place) => stage.LooseCube(hue, PlaceOf(place, row.Length), Building.Group).Hidden()),
        ];
        Help = [Building.Section("help"), Building.Section("help in the second phase")];
        stage.Options(
            new()
            {
                Count = 2,
                On = Cards.Blank(Hue.Blue),
                Size = new(CardSize),
                Layout = Layout.At(new(-1.4f, -3.7f), new(1.9f, -3.7f)) with { Anchor = 0 },
                Children = [],
                Input = input,
                RightAt = round => round == CubeBuildingController.BuildingChallenge ? 1 : 0,
            }
        );
    }

    public StagedRound Building => stage.Rounds[CubeBuildingController.BuildingChallenge - 1];
    public SceneObject Table { get; }
    public SceneObject Pile { get; }
    public SceneObject InHand { get; }
    public SceneObject[] Row { get; }

    /// <summary>The game's own move in each phase. The scene says which signal ends it.</summary>
    public Section[] Help { get; }

    /// <summary>The middle of a cube on the table.</summary>
    public static Vector2 PlaceOf(int place, int count) =>
        new((place - (count - 1) / 2f) * Step, Top + CubeProps.Side / 2);

    public static Sprite Frame(Hue hue) => Props.Frame(188, 188, hue);

    public SceneObject FrameAround(int card, Hue hue)
    {
        var holder = Building.Options[card].Object.Parent!;
        return stage.Prop(Frame(hue), holder.Position, parent: holder, order: 30);
    }

    public SceneObject PileHandle(InteractionManager input) => Pile.Handle(PilePlace, new Vector2(2.6f), input);

    /// <summary>Writes what the two games share, and returns the section that asks the last question.</summary>
    /// <param name="firstPhase">What the child is to do with the cubes at first.</param>
    /// <param name="advice">Follows every wrong card and prompt.</param>
    public Section Write(CubeBuildingController game, Line firstPhase, Line question, Line advice)
    {
        var asking = stage.AskAfterActivity(Building, question);
        (stage.HowToPlay, stage.RevealOptions) = (Patter.TapIt, game.FadeInAnsCards);
        stage.Intro.After.Signal(game.SwitchToSecondMouthResolver);
        foreach (var round in stage.Rounds)
        {
            round.Prompt.Speech.Clear().Say(question + advice);
            foreach (var wrong in round.Options.Where(option => !option.IsRight))
                wrong.Feedback.Speech.Clear().Say(wrong.Choice.Naming + advice);
            round.Correct.After.Signal(game.FadeOutOppObjets);
            round.Skip.After.Signal(game.FadeOutOppObjets).Wait(0.7);
        }

        var again = Building.Section("prompt for cubes", game => game.PromptFinished);
        Steps.Together([Building.Question.After, again.Speech]).Say(firstPhase);
        Building.Question.After.Demonstrate(Move.Drag(game.cubePile, Row[0]));
        Building.FailedPrompt.End = game.WaitForAnswer;
        Array.ForEach(Help, help => help.Speech.Say(LetMeHelp));
        (Building.Data.challangeData.challangePromptTime, Building.Data.challangeData.challangeSkiptTime) = (
            again.Start,
            Building.Prompt.Start
        );
        asking.Before.Hide(Pile);
        Drags(game.cubePile, Table, Row.Length);
        return asking;
    }

    /// <summary>Adds so many moves of a cube before the last answer.</summary>
    public void Drags(SceneObject handle, SceneObject onto, int times) =>
        stage.ComesFirst(
            Building,
            Enumerable.Repeat(Move.Drag(handle, onto), times),
            () => handle.IsActive && handle.Get<IDraggable>()!.CanBeDragged
        );
}
