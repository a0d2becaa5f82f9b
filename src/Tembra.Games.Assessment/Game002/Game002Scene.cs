/*
 * Builds the kitchen and its rounds, in which dragged treats fill a tray up to Goal. Both rows of
 * cells are made once and shared by all rounds, while each round gets its own RowData that tells
 * the controller how many cells are filled from the start. SetOut lays the cells out for a round,
 * LineUp gathers the treats for counting, and PutBy copies their pictures to hidden party places
 * before the cells are used again. At the ending those places are shown, and DrawTogether moves or
 * removes the treats of the last tray.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Assessment.Game002;

/// <summary>
/// In the kitchen, the child adds cupcakes or doughnuts to the cookies on a tray until there are five treats.
/// </summary>
public sealed class Game002Scene() : CheckUpScene(2, Setting.Kitchen, new MakeANumber(level: 1))
{
    /// <summary>
    /// Also the number of cells in a row. Goal / 2 is the middle column only while this is odd:
    /// with 5, columns 0 to 4 lie at offsets -2 to 2.
    /// </summary>
    private const int Goal = 5;
    private const float TreatSize = 1.1f;
    private const float CellStep = 1.45f;

    /// <summary>Of one on the tray with all that has been baked.</summary>
    private const float PartySize = 0.65f;
    private const float PartyStep = 0.7f;
    /// <summary>
    /// Shared by the moves and by the wait after LineUp, so that the treats have come to rest when
    /// the wait is over.
    /// </summary>
    private const double LiningUpTime = 0.6;

    /// <summary>
    /// Indexed by OptionType, like the cells and supplies: cupcakes belong to the top row and
    /// doughnuts to the bottom one.
    /// </summary>
    private static readonly Thing[] Treats = [Pictures.Cupcake, Pictures.Doughnut];
    private static readonly Thing[] FromTheStart = [Pictures.Cookie, Pictures.Waffle];
    private static readonly Vector2 Tray = new(0, 1.75f);
    private static readonly Vector2 TraySize = new(8.8f, 3.7f);
    private static readonly Sprite TableTop = Drawn.Sprite(
        "table top",
        s => s.Bold(Forms.Polygon(-328, -316, 328, -316, 368, 0, -368, 0).Rounded(8), Paints.Timber.Light(0.4f), 4)
    );

    private static readonly Line Request = Says(
        $"Drag treats onto the tray to make {English(Goal)}.",
        $"Arrastra más a la bandeja hasta tener {Spanish(Goal)}."
    );

    protected override Line Story => new("We are baking treats for a party!", "¡Estamos horneando para una fiesta!");

    public override Sprite Icon => Pictures.Cookie;

    /// <summary>There are only four sums, so one comes twice: the first, and again as a rest before the last.</summary>
    protected override bool Suits(Round round, int challenge) =>
        challenge < RoundCount - 1 || (int)round.Right[0].Value == (challenge < RoundCount ? 1 : Goal - 1);

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.LastRound);
        stage.OwnSubjects();
        var tray = stage.DropZone(Tray, stage.Furniture.Tray(704, 296), TraySize.X);
        var edge = Tray - Vector2.UnitY * TraySize.Y * 0.52f;
        stage.Prop(TableTop, edge, order: -10);
        stage.Shelf(760, edge, order: -9);
        stage.Prop(stage.Furniture.Table(620, 120), new Vector2(0, -3.1f), order: -8);
        var plates = new SceneObject("Plates", stage.Play);
        var cells = Array.ConvertAll(Enum.GetValues<OptionType>(), row => Cells(stage, row, plates));
        var supplies = Array.ConvertAll(Enum.GetValues<OptionType>(), row => Supply(stage, row));
        // The top and bottom shares of a round add up to Goal. The hand takes the supply at 1 -
        // Index % 2, so it shows a doughnut in the first round and a cupcake in the second.
        var game = stage.Controller(
            new Refresh_EE_Game_002ChallengeController
            {
                topRowsData = stage.Each(round =>
                    Row(OptionType.TopRow, Goal - Missing(round), Goal - Missing(round), GivenIn(round))
                ),
                bottomRowsData = stage.Each(round =>
                    Row(OptionType.BottomRow, Missing(round), filled: 0, GivenIn(round))
                ),
                tutorialHand = stage.Each(round => DemoHand.Repeating(Move.Drag(supplies[1 - round.Index % 2], tray))),
                celebrationParticles = [Fx.Sparkle.Create(), Fx.StarBurst.Create(), Fx.Confetti.Create()],
                celebrationSfxs = [Sounds.Sparkle, Sounds.Ding, Sounds.Pop],
                targetCollider = tray.Require<Collider>(),
                highlightObj = stage.Prop(Marks.Chosen(TraySize), Tray, order: -4).Hidden(),
            }
        );
        List<SceneObject> served = [];
        // Goal places for each round but the last, in round order, so that a round can take its
        // slice by index. The first round's five lie upper left, from x = -3.28 to -0.48 at y =
        // 2.7, the second's upper right.
        SceneObject[] party =
        [
            .. stage
                .Rounds.SkipLast(1)
                .SelectMany(round =>
                    Enumerable
                        .Range(0, Goal)
                        .Select(place => stage.Prop(FromTheStart[0], Served(round, place)).Hidden())
                ),
        ];
        (stage.Rules.gameType, stage.Rules.maxDurationForChallenge) = (GameCategory.DragDrop, 30);
        stage.Key.ScoreWithMistakes = 100;
        foreach (var round in stage.Rounds)
        {
            foreach (var (supply, treat) in supplies.Zip(Treats))
                round.Offer(supply, Choices.Of(treat), isRight: true);
            // One drag for each missing treat, alternating between the supplies: with three
            // missing, doughnut, cupcake, doughnut.
            round.Turns.AddRange(
                Enumerable.Range(1, Missing(round)).Select(drop => new Turn(Move.Drag(supplies[drop % 2], tray)))
            );
            round.Data.challangeData.challangeAutoCompleteTime = round.Correct.Start;
            // The signal comes last because TurnOnTutorialHand also opens the input, which so
            // waits until the request has been said.
            round.Question.Speech.Clear().Say(Given(round) + Request).Signal(game.TurnOnTutorialHand);
            round.Prompt.Speech.Clear().Say(Given(round) + Request);
            round.PromptsInstead(Request, () => game.HasTreats);
            round.Correct.Speech.Clear().Say(round.Lesson.Explanation);

            // To be counted, all lie side by side.
            round.Prepare(() => SetOut(cells, plates));
            // Without the plates the treats can leave their rows and slide together, and the wait
            // lasts as long as the slide. SetOut undoes both when a round is prepared.
            round.Correct.Before.Fade(plates, 0).Signal(() => LineUp(cells), "line up the treats").Wait(LiningUpTime);
            // The last round has no places in party: its slice would start at the end of the array
            // and throw.
            if (round.Number < RoundCount)
                round.Correct.After.Signal(
                    () => served.AddRange(PutBy(cells, party[(Goal * round.Index)..(Goal * round.Number)])),
                    "put the treats by"
                );
        }
        stage
            .Ending.Before.Signal(() => served.ForEach(treat => treat.Active = true), "serve all treats")
            .Fade(plates, 0)
            .Signal(() => DrawTogether(cells), "the last treats make room");

        // The cells are shared, but the array of flags is new for each row, since drops write to
        // it. With two missing, the top row starts with three filled, two free and a share of 3,
        // the bottom row with five free and a share of 2.
        RowData Row(OptionType row, int share, int filled, Thing given) =>
            new(
                Treats[(int)row].Sprite.Fitted(TreatSize, TreatSize),
                given.Sprite.Fitted(TreatSize, TreatSize),
                share,
                cells[(int)row],
                [.. Enumerable.Range(0, Goal).Select(cell => cell < filled)]
            );
    }

    /// <summary>The sum that comes twice is one of other treats the second time.</summary>
    private Thing GivenIn(StagedRound round) => round.Number == RoundCount - 1 ? FromTheStart[1] : FromTheStart[0];

    /// <summary>
    /// The right answer of the lesson is what must be added: a value of 2 means that three treats
    /// lie there.
    /// </summary>
    private static int Missing(StagedRound round) => (int)round.Lesson.Right[0].Value;

    /// <summary>True only until the child adds to it.</summary>
    private static Line Given(StagedRound round)
    {
        var count = Goal - Missing(round);
        return Says(
            $"We have {English(count)}.",
            $"Tenemos {(count == 1 ? "un postre" : $"{Spanish(count)} postres")}."
        );
    }

    /// <summary>Five by five, two rounds in a line, above and below those of the last one.</summary>
    private static Vector2 Served(StagedRound round, int place) =>
        Tray
        + new Vector2(
            PartyStep * (place - Goal / 2) + 1.88f * (round.Index % 2 * 2 - 1),
            0.95f * (1 - 2 * (round.Index / 2))
        );

    /// <summary>Like the others, the last tray is left out if it was not finished.</summary>
    private static void DrawTogether(SpriteRenderer[][] cells)
    {
        SpriteRenderer[] treats = [.. cells.SelectMany(line => line).Where(cell => cell.Owner.Active)];
        if (treats.Length < Goal)
            Array.ForEach(treats, treat => treat.Owner.GoSoftly(LiningUpTime));
        else
            foreach (var (column, cell) in treats.Index())
            {
                cell.Owner.MoveTo(Tray + Vector2.UnitX * PartyStep * (column - Goal / 2), LiningUpTime);
                // The sprites are fitted to TreatSize, so a scale of 0.65 / 1.1, about 0.59,
                // brings them to PartySize.
                cell.Owner.ScaleTo(PartySize / TreatSize, LiningUpTime);
            }
    }

    /// <summary>Keeps what is on the tray for the party, and returns the places that it takes there.</summary>
    private static SceneObject[] PutBy(SpriteRenderer[][] cells, SceneObject[] places)
    {
        SpriteRenderer[] treats = [.. cells.SelectMany(line => line).Where(cell => cell.Owner.Active)];
        // The picture is copied, not the cell, because the next round fills the same cells anew.
        foreach (var (treat, place) in treats.Zip(places))
            place.Picture().Sprite = treat.Sprite!.Fitted(PartySize, PartySize);
        return places[..Math.Min(treats.Length, places.Length)];
    }

    private static void SetOut(SpriteRenderer[][] cells, SceneObject plates)
    {
        // Undoes the fade and the moves of the feedback. Which cells show, and what, is left to
        // StartChallenge.
        plates.Opacity = 1;
        foreach (var (row, line) in cells.Index())
        foreach (var (column, cell) in line.Index())
            cell.Owner.Position = Place(column, (OptionType)row);
    }

    private static void LineUp(SpriteRenderer[][] cells)
    {
        // Numbered after the hidden cells are dropped, so no gaps remain: with three above and two
        // below, the lower two take columns 3 and 4.
        foreach (var (column, cell) in cells.SelectMany(line => line).Where(cell => cell.Owner.Active).Index())
            cell.Owner.MoveTo(Place(column), LiningUpTime);
    }

    /// <summary>In the row of a kind, or else in one along the middle of the tray.</summary>
    private static Vector2 Place(int column, OptionType? row = null) =>
        Tray
        + new Vector2(
            CellStep * (column - Goal / 2),
            row switch
            {
                OptionType.TopRow => 0.85f,
                OptionType.BottomRow => -0.85f,
                _ => 0,
            }
        );

    private static SpriteRenderer[] Cells(Stage stage, OptionType row, SceneObject plates) =>
        [
            .. Enumerable
                .Range(0, Goal)
                .Select(cell =>
                {
                    var at = Place(cell, row);
                    // Only the plates hang under the common parent, so fading it leaves the treats
                    // visible.
                    stage.Prop(Holders.Plate, at, size: 1.4f, plates, order: -3);
                    // Each round lays out its own. These put all that may lie here on the scene's list of pictures.
                    return stage.Prop(FromTheStart[cell % FromTheStart.Length], at).Hidden().Picture();
                }),
        ];

    /// <summary>A treat on top of another, so that there is always one more.</summary>
    private static SceneObject Supply(Stage stage, OptionType row)
    {
        var at = new Vector2(row == OptionType.TopRow ? -1.8f : 1.8f, -1.82f);
        stage.Prop(Treats[(int)row], at + new Vector2(0.35f, -0.03f), size: 1.4f, order: -2);
        // RowOf in the controller reads optionType to find the row to fill, so it must match the
        // picture shown here.
        var supply = stage
            .Prop(Treats[(int)row], at, size: 1.45f)
            .AsOption(new Refresh_EE_Game_002InteractionManager { optionType = row });
        supply.Require<TransformAnimation>().speed = 14;
        return supply;
    }
}
