/*
 * Lays out the stage objects that an equation game plays on and prepares one hidden tray of
 * numbers for each round. The constructor builds what all rounds share: signs, drop zones, number
 * slots, poofs, sparkle and button. Offer is then called once a round, in round order, and writes
 * that round's options, targets and turns. Afterwards EquationController drives these objects, and
 * finds zone, slot and poof of a box by the same index in their arrays.
 */
using Tembra.Art.Sketching;

namespace Tembra.Games.Sets.EquationBoxes;

/// <summary>
/// An equation on the stage: three boxes between their signs, the green button, and a tray of numbers a round.
/// </summary>
public sealed class EquationBoard
{
    public const float Spacing = 3.3f;
    private const float Level = -0.3f;
    private const float TrayLevel = -2.8f;
    private const float BoxSize = 1.9f;
    private const float TileSize = 1.4f;
    private const float ButtonSize = 1.7f;
    /// <summary>
    /// An upper limit: a round with fewer distinct numbers gets fewer tiles.
    /// </summary>
    private const int Tiles = 6;
    private const int BackgroundCount = 9;

    private static readonly Line FillTheBoxes = new(
        "Drag a number into each box.",
        "Arrastra un número a cada casilla."
    );

    // By box: the number in it, its background, on which numbers are dropped, and its poof.
    public readonly SceneObject[] answerBox;
    public readonly SceneObject[] answerBoxGameObject;
    public readonly SceneObject[] answerPoofGameObject;
    /// <summary>
    /// Backgrounds in the controller holds indexes into this array, so they must stay between 0 and
    /// 8. Every zone starts with index 0 until its round sets another.
    /// </summary>
    public readonly Sprite[] answerBoxSprite =
    [
        .. Enumerable.Range(0, BackgroundCount).Select(index => Place(Hue.At(index))),
    ];

    /// <summary>By challenge, the option that belongs in the first box.</summary>
    public readonly List<int> FirstNumbers = [];

    /// <summary>Holds each round's tray.</summary>
    public readonly SceneObject optionGameObject;
    public readonly SceneObject greenButton;
    public readonly SceneObject sparkle;

    private readonly Stage stage;

    public EquationBoard(Stage stage, string sign, Func<BoxedNumber> number, EquationButton button)
    {
        this.stage = stage;
        stage.Rules.gameType = GameCategory.DragDrop;
        stage.HowToPlay = FillTheBoxes + Patter.PressGreen;
        stage.NeverFadesOptions();
        stage.OwnSubjects();
        stage.Board(750, 184, new Vector2(0, Level), order: -9);
        stage.Prop(Lettering.Of(sign, size: 120), new Vector2(-Spacing / 2, Level));
        stage.Prop(Lettering.Of("=", size: 120), new Vector2(Spacing / 2, Level));

        // The range yields -1, 0 and 1, so the boxes stand at x = -3.3, 0 and 3.3, and the signs
        // at -1.65 and 1.65 fall midway between them.
        Vector2[] places =
        [
            .. Enumerable.Range(-1, EquationController.Length).Select(box => new Vector2(box * Spacing, Level)),
        ];
        answerBoxGameObject = [.. places.Select(at => stage.DropZone(at, answerBoxSprite[0], BoxSize))];
        // The factory runs once per box, since each slot carries its own BoxedNumber.
        answerBox = [.. places.Select(at => Slot(at, number()))];
        answerPoofGameObject = Array.ConvertAll(places, _ => Fx.Poof.CreateHidden(stage.Play).Owner);
        foreach (var (poof, at) in answerPoofGameObject.Zip(places))
            poof.Position = at;
        optionGameObject = new SceneObject("Numbers", stage.Play);
        sparkle = Fx.Twinkle.CreateHidden(stage.Play).Owner;
        sparkle.Position = places[1];
        var glitter = sparkle.Require<ParticleEmitter>();
        (glitter.Area, glitter.Rim) = (new Vector2(3 * Spacing, BoxSize), 0);

        greenButton = stage.GreenButton();
        // EquationButton scales its parent when pressed, so the button needs a parent of its own,
        // or the pulse would scale whatever else hangs there.
        greenButton.Reparent(new SceneObject("Button mount", stage.Play) { Position = greenButton.Position });
        stage.Prop(Controls.GreenButtonPressed, greenButton.Position, ButtonSize, greenButton, order: 1).Hidden();
        // Starts as dim as the controller's Dim. The controller only fades when the lit state
        // changes, and it begins as unlit, so another value here would stay until the boxes are
        // first filled.
        greenButton.Add(button).Owner.Picture().Alpha = 0.25f;
    }

    public SceneObject Pressed => greenButton.Require<EquationButton>().tapButtonObject;

    /// <summary>Gives a round its tray, and writes its turns.</summary>
    /// <param name="equation">Its three numbers, which all differ.</param>
    /// <param name="belongs">Whether the number of one box may also stand in another.</param>
    public SceneObject Offer(
        StagedRound round,
        int[] equation,
        Func<int, int, bool> belongs,
        Func<EquationOption> input
    )
    {
        // Stays hidden until the controller looks it up by round number and activates it.
        var tray = new SceneObject("Tray", optionGameObject).ForRound(round.Number).Hidden();
        stage.Prop(stage.Furniture.Tray(850, 150), new Vector2(0, TrayLevel), parent: tray, order: -8);
        // The equation comes first in the union, so the limit can only cut wrong numbers. With 2,
        // 3, 5 and wrong 3, 7, 1, 8, 9, the second 3 and the 9 drop out, and the tray shows 1, 2,
        // 3, 5, 7, 8.
        var numbers = equation.Union(round.Lesson.Wrong.Select(wrong => (int)wrong.Value)).Take(Tiles).Order().ToList();
        foreach (var (number, at) in numbers.Zip(Layout.Row(TrayLevel, width: 9.3f).Places(numbers.Count, 0)))
        {
            // Is -1 for a wrong number. Equal numbers in the equation would share one tile and one
            // index, hence they must differ.
            var own = Array.IndexOf(equation, number);
            var option = round.Offer(
                Tile(tray, Cards.Blank(Hue.Blue).With(number), at, input()),
                Choices.Numeral(number),
                own >= 0
            );
            // One entry per box, in box order, because the controller judges by box index. Wrong
            // numbers list all zones too, or they could not be dropped there.
            option.Record.targetObjData =
            [
                .. answerBoxGameObject.Select(
                    (zone, box) =>
                        new TargetObjData { targetObject = zone, isCorrectTarget = own >= 0 && belongs(own, box) }
                ),
            ];
        }

        // Options are offered in sorted order, so this position is also the option's index: 1 for
        // the 2 in 1, 2, 3, 5, 7, 8. The controller reads the list by challenge, and swaps the
        // first two pictures when a right answer has another number in front.
        FirstNumbers.Add(numbers.IndexOf(equation[0]));
        var handIn = Move.Tap(greenButton);
        Move Fill(int number, int box) =>
            Move.Drag(round.Options[numbers.IndexOf(number)].Object, answerBoxGameObject[box]);
        // The third turn also needs a number outside the equation, the smallest on the tray; First
        // throws if there is none.
        round.Turns.AddRange(
            new Turn(Fill(equation[0], 0)),
            new Turn(Fill(equation[1], 1)),
            new Turn(Fill(equation[2], 2), Fill(numbers.Except(equation).First(), 2)) { HandIn = handIn },
            new Turn(handIn)
        );
        // A right answer makes the controller jump to this time.
        round.Data.challangeData.challangeAutoCompleteTime = round.Correct.Start;
        return tray;
    }

    /// <summary>A patch of colour. The numbers are all alike, so that none seems to belong on one of them.</summary>
    private static Sprite Place(Hue hue) =>
        Composed.Drawn(
            $"{hue} place for a number",
            BoxSize * Screen.PixelsPerUnit,
            BoxSize * Screen.PixelsPerUnit,
            s =>
            {
                var patch = Forms.Box(-67, -67, 134, 134, 18);
                s.Flat(patch, new Ink(hue.Color).Light(0.62f));
                s.Edge(patch, new Ink(hue.Color).Light(0.3f), 4);
            },
            Posture.Floats
        );

    private SceneObject Slot(Vector2 at, BoxedNumber number)
    {
        // The renderer gets no sprite, which is how the controller recognises an empty box.
        var slot = new SceneObject("Number in a box", stage.Play) { Position = at };
        slot.Add(new SpriteRenderer { Order = 5 });
        slot.Add(new BoxCollider { Size = new(BoxSize) });
        return slot.Add(number).Owner;
    }

    /// <summary>Its holder also has a frame that marks its place, and a faint print of the tile.</summary>
    private SceneObject Tile(SceneObject tray, Sprite look, Vector2 at, EquationOption input)
    {
        // Each tile has its own holder, because EquationOption looks for its frame by name in the
        // tile's parent.
        var holder = new SceneObject("Place", tray) { Position = at };
        stage
            .Prop(Props.Frame(124, 124, Hue.Yellow), at, TileSize - 0.05f, holder, order: -2)
            .Named(EquationOption.Companion)
            .Active = !input.ShowsCompanionWhenCarried;
        var tile = stage.Prop(look, at, TileSize, holder).AsOption(input);
        Fx.Poof.CreateHidden(tile);
        // Hangs on the holder and not on the tile, so it stays behind when the tile is carried
        // off.
        stage.Prop(look, at, TileSize, holder, order: -1).Named(EquationOption.Print).Picture().Alpha = 0.4f;
        return tile;
    }
}
