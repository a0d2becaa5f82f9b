using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Sets.Constellations;

/// <summary>
/// A night sky with a constellation for every round, the pouch of stars under it and the check button.
/// </summary>
public sealed class StarField
{
    public const double PictureStay = 0.8;
    public static readonly Vector2 Middle = new(0, 1.8f);
    private const float StarSize = 0.8f;
    private const float Horizon = -0.8f;
    private const float FigureSize = 3.1f;
    private const float FarewellSize = 1.4f;

    /// <summary>From a figure's outline out to its stars, which it reaches as it grows.</summary>
    private const float Rim = 1.25f;

    private static readonly Vector2 PouchPlace = new(3.5f, -2.6f);

    private static readonly Sprite Nebula = Drawn.Sprite(
        "patch of deep sky",
        s =>
        {
            for (var ring = 0; ring < 24; ring++)
                s.Flat(Oval(0, 0, 416 - 14 * ring, 196 - 7 * ring), Paints.Lilac.Alpha(0.0125f));
        }
    );

    private readonly Stage stage;

    /// <summary>By round, its figure as it shines at the farewell.</summary>
    private readonly SceneObject[] farewell;

    /// <param name="placesIn">How many star places a round has.</param>
    /// <param name="figures">By round, what its constellation shows.</param>
    /// <param name="isPouchFull">Whether stars peep out of it.</param>
    public StarField(
        Stage stage,
        Func<StarSource> source,
        Func<StagedRound, int> placesIn,
        Thing[] figures,
        bool isPouchFull
    )
    {
        this.stage = stage;
        stage.Rules.gameType = GameCategory.DragDrop;
        stage.NeverFadesOptions();
        Glow = stage.Prop(Lights.Halo(150), PouchPlace, order: -6).Picture();
        pouchObj = stage.Prop(Bag(isPouchFull), PouchPlace).AsOption(source());
        pouchObj.Require<StarSource>().isPouchOrSkyObj = true;
        Sky = stage.Prop(Nebula, Middle, order: -14).Touchable();
        Sky.Add(source());
        Limit = new SceneObject("Horizon", stage.Play) { Position = new Vector2(0, Horizon) };
        starObjTODtag = stage.Prop(colouredStarList[0], PouchPlace, order: 30).Hidden();
        starObjTODtag.Add(new TransformAnimation { speed = 14 });
        checkMark = stage.GreenButton().Add(new SwitchedButton());
        constellationLineParent = stage.Each(round => new SceneObject("Lines", round.Group).Hidden());
        constellationImageList = stage.Each(round =>
            stage.Prop(figures[round.Index].Sprite.Silhouette(Palette.Sky), Middle, FigureSize, order: -12).Hidden()
        );
        Stars = stage.Each(round => Scatter(round, placesIn(round)));
        // The figure can be made out from the first, but only just.
        foreach (var round in stage.Rounds)
            stage
                .Prop(constellationImageList[round.Index].Picture().Sprite!, Middle, parent: round.Group, order: -13)
                .Picture()
                .Alpha = 0.1f;
        WrongAnswers = stage.Each(round => round.Section("wrong answer", game => game.IncorrectAnswerFinished));
        wrongTime = Array.ConvertAll(WrongAnswers, section => section.Start);
        rightTime = stage.Each(round => round.Correct.Start);
        constillationWaitTime = stage.Each(_ => PictureStay);
        foreach (var round in stage.Rounds)
        {
            round.Offer(pouchObj, round.Lesson.Right[0], isRight: true);
            round.Offer(Sky, round.Lesson.Right[0], isRight: true);
        }
        farewell = ShineForFarewell(figures[..stage.Rounds.Count]);
    }

    public Sprite[] colouredStarList { get; } =
    [
        .. new[] { Hue.Yellow, Hue.Pink, Hue.Orange, Hue.Green, Hue.White }.Select(hue =>
            Shapes.Star.In(hue).Fitted(1.3f, 1.3f)
        ),
    ];

    public SpriteRenderer Glow { get; }
    public SceneObject pouchObj { get; }
    public SceneObject Sky { get; }
    public SceneObject Limit { get; }

    /// <summary>The one star that is ever dragged. It is hidden unless it is held or in the air.</summary>
    public SceneObject starObjTODtag { get; }

    public SwitchedButton checkMark { get; }
    public AudioClip starPickUpAndDropClip { get; } = Sounds.Ding;

    // By round.
    public SceneObject[][] Stars { get; }
    public SceneObject[] constellationLineParent { get; }
    public SceneObject[] constellationImageList { get; }
    public Section[] WrongAnswers { get; }
    public double[] wrongTime { get; }
    public double[] rightTime { get; }
    public double[] constillationWaitTime { get; }

    /// <summary>
    /// A right answer counts its stars. Found or shown, a line joins them round their figure, which appears.
    /// </summary>
    public void Reveals(StagedRound round, SceneObject[] shining)
    {
        const int Joints = 48;
        var joints = AlongOutline(round, Joints);
        var path = string.Join('L', joints.Select((_, index) => Around(index)));
        stage.Prop(
            Drawn.Sprite($"constellation {path}", s => s.Line($"M{path}Z", Ink.White.Alpha(0.7f), 4)),
            Middle,
            parent: constellationLineParent[round.Index],
            order: -8
        );
        foreach (var (index, star) in shining.Index())
            round.Correct.Before.Play(star, Motions.Spin).Sound(Sounds.Count(index + 1)).Wait(0.3);
        round
            .Solved.Before.Show(constellationLineParent[round.Index])
            .Signal(((ConstellationController)stage.Game).FadeInConstellationImage)
            .Sound(Sounds.Magic);
        round.Solved.After.Wait(PictureStay + 1);
        var figure = farewell[round.Index];
        foreach (var at in AlongOutline(round, shining.Length))
            stage.Prop(Pictures.Star, figure.Position + FarewellSize / FigureSize * at, size: 0.45f, figure, order: 1);

        // Smooths the line.
        string Around(int index)
        {
            const int Near = 5;
            var near = Enumerable.Range(index, Near).Select(next => joints[next % Joints]).ToArray();
            var (x, y) = (near.Average(joint => joint.X), near.Average(joint => joint.Y));
            return $"{(int)(x * Screen.PixelsPerUnit)} {(int)(-y * Screen.PixelsPerUnit)}";
        }
    }

    /// <summary>
    /// The same move so many times, and then the button. The mistake is one move too many or too few.
    /// </summary>
    public void Takes(StagedRound round, Move move, int times)
    {
        move = move with { Load = starObjTODtag };
        var check = Move.Tap(checkMark.Owner);
        Turn[] attempt =
        [
            .. Enumerable.Repeat(new Turn(move), times),
            new(check, move) { HandIn = check, WrongEndsIt = true },
        ];
        round.Turns.AddRange(Enumerable.Repeat(attempt, 4).SelectMany(turns => turns));
    }

    /// <summary>All figures come back, side by side in the sky.</summary>
    private SceneObject[] ShineForFarewell(Thing[] figures)
    {
        var places = Layout.Row(Middle.Y, width: 1.7f * figures.Length).Places(figures.Length, 0);
        return
        [
            .. figures.Select(
                (figure, place) =>
                {
                    var shining = stage
                        .Prop(
                            figure.Sprite.Silhouette(Palette.Sky),
                            places[place] + Vector2.UnitY * (place % 2 == 0 ? -0.95f : 0.95f),
                            FarewellSize,
                            stage.Backdrop
                        )
                        .Hidden();
                    stage.Ending.Before.Enters(shining);
                    return shining;
                }
            ),
        ];
    }

    private static Sprite Bag(bool isFull) =>
        Drawn.Sprite(
            isFull ? "velvet pouch of stars" : "velvet pouch",
            s =>
            {
                Ink velvet = 0xB04FC9;
                s.Shadow(0, 84, 80);
                if (isFull)
                    foreach (var (x, y, size) in ((float, float, float)[])[(-30, -66, 24), (32, -64, 22), (0, -78, 28)])
                        s.Bold(Star(x, y, size).Rounded(3), Paints.Lemon, 3);
                s.Bold(Curve("M0-58H58L42-32C96 0 100 84 40 84H0Z").Paired, velvet, 9);
                s.Line("M-44-32H44", Paints.Lemon, 8);
                if (isFull)
                    s.Flat(Star(0, 30, 30).Rounded(3), Paints.Lemon);
            }
        );

    private SceneObject[] Scatter(StagedRound round, int count) =>
        Array.ConvertAll(
            AlongOutline(round, count),
            at => stage.Prop(Pictures.Star, Middle + at, StarSize, round.Group).Hidden()
        );

    /// <summary>
    /// So many places, evenly round the round's figure as large as its stars need it, from its middle.
    /// </summary>
    private Vector2[] AlongOutline(StagedRound round, int count)
    {
        var figure = constellationImageList[round.Index].Picture().Sprite!;
        var corners = Array.ConvertAll(Band(figure.TraceOutline()), corner => Rim * corner);
        var sides = corners.Zip([.. corners[1..], corners[0]]).ToArray();
        var step = sides.Sum(side => Vector2.Distance(side.First, side.Second)) / count;
        return [.. Enumerable.Range(0, count).Select(index => Walk(index * step))];

        Vector2 Walk(float way)
        {
            foreach (var (from, to) in sides)
            {
                var length = Vector2.Distance(from, to);
                if (way < length)
                    return Vector2.Lerp(from, to, way / length);
                way -= length;
            }
            return corners[0];
        }
    }

    /// <summary>
    /// The corners that a band touches which is drawn tight round them all: no feeler or handle dents it.
    /// </summary>
    private static Vector2[] Band(Vector2[] corners)
    {
        Vector2[] across = [.. corners.OrderBy(corner => corner.X).ThenBy(corner => corner.Y)];
        return [.. Side(across), .. Side([.. across.Reverse()])];

        // Each ends where the other begins.
        static List<Vector2> Side(Vector2[] corners)
        {
            List<Vector2> side = [];
            foreach (var corner in corners)
            {
                while (side.Count > 1 && !TurnsLeft(side[^2], side[^1], corner))
                    side.RemoveAt(side.Count - 1);
                side.Add(corner);
            }
            return side[..^1];
        }

        static bool TurnsLeft(Vector2 from, Vector2 by, Vector2 to) =>
            (by.X - from.X) * (to.Y - by.Y) > (by.Y - from.Y) * (to.X - by.X);
    }
}
