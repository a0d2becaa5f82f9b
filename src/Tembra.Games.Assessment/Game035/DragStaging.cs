/*
 * Builds the scene for the three dragging steps and wires each step's logic to it. Each of
 * Pulling, Tying and Sticking fills its round with props, offers the options through
 * CraftTable.Offer, sets their targets with Targets, and returns the step object that the
 * controller drives during play. Index is the link between them: option i, its own place and its
 * line, bow or peg share one position in their arrays, so the order of offering must be kept. Bows
 * and placed stars are hung hidden on the book, not in the round's group.
 */
namespace Tembra.Games.Assessment.Game035;

/// <summary>
/// Lays out the three steps that are done by dragging: pulling the string, tying it, and sticking on the stars.
/// </summary>
internal static class DragStaging
{
    private const float CordLength = 2;
    private const float StarSize = 1.3f;
    /// <summary>
    /// The longest way from a peg to a circle runs from (4.1, 3) to (-2.3, 0.05), about 7.05 units,
    /// so a reach of 7.6 lets a star get to the wrong circles as well as its own.
    /// </summary>
    private const float StarReach = 7.6f;

    public static StringPulling Pulling(this Stage stage, StagedRound round, SceneObject nextBall)
    {
        // The arrow hangs under this fixed point, so setting its local position to zero, as
        // BeginPrompt does, brings it back to x = -4.2 + 1.5 = -2.7.
        var start = new SceneObject("String end", round.Group)
        {
            Position = CraftTable.BallPlace + new Vector2(1.5f, 0),
        };
        var arrow = stage.Prop(CraftArt.Arrow, start.Position, parent: start);
        arrow.Add(new Animator { States = new AnimationSet(Motions.Drift(0.12f, seconds: 1)), Enabled = false });
        var square = stage.DropZone(
            new Vector2(4.3f, CraftTable.StringY),
            Shapes.Square.In(Hue.Purple),
            size: 1.3f,
            round.Group
        );
        var circle = stage.DropZone(
            new Vector2(1, CraftTable.StringY),
            Shapes.Circle.In(Hue.Purple),
            size: 1.3f,
            round.Group
        );
        // It needs no variable: TakeRight finds it by name under the square, to place the sparkle.
        _ = new SceneObject(StringPulling.StringsEnd, square);
        stage.Prop(Pictures.Scissors, CraftTable.ToolPlace, size: 2.3f, round.Group);
        arrow.Picture().Alpha = square.Picture().Alpha = 0;
        var step = new StringPulling
        {
            stringBall = stage.Ball(round),
            opp3StringBall = nextBall,
            stringLine = Line(round, CraftTable.BallPlace, start.Position, Palette.Red, width: 0.22f),
            pinkArrow = arrow,
            opp2FullString = stage.WholeString(round).Hidden(),
            opp2Sparkle = Fx.Sparkle.Create(),
        };
        // The square comes first because StringPulling takes its goal from target 0. No placed
        // picture is given, since TakeRight shows the whole string itself.
        Targets(CraftTable.Offer(round, arrow, GameCategory.DragDrop), [square, circle], square, placed: null);
        round.Turns.Add(new Turn(Move.Drag(arrow, square)));
        round.Question.Before.Signal(step.Opp2FadeinOptions);
        // A skip does not pass through TakeRight, so the whole string has to be shown here too.
        round.Skip.Before.Show(step.opp2FullString);

        // The string still ends at the square once the place to drop it on has faded.
        round.Question.After.Show(
            stage.Prop(square.Picture().Sprite!, square.Position, parent: round.Group, order: -6).Hidden()
        );
        return step;
    }

    /// <summary>The ball of string, with what it lies on.</summary>
    public static SceneObject Ball(this Stage stage, StagedRound round)
    {
        stage.Prop(CraftArt.Drawer, new Vector2(0, CraftTable.StringY), parent: round.Group, order: -11);
        return stage.Prop(CraftArt.Ball, CraftTable.BallPlace, parent: round.Group, order: 5);
    }

    public static StringTying Tying(this Stage stage, CraftTable table, StagedRound round)
    {
        var holes = CraftTable.HolePlaces;
        SceneObject[] bows = [.. holes.Select(table.Bow)];
        // Each line starts 0.35 to the right of its hole, whatever its length: for 3.2 the centre
        // is at -4.05 + 0.35 + 1.6 = -2.1, and the left end at -3.7.
        SceneObject[] lines =
        [
            .. holes.Zip(
                CraftTable.Lengths,
                (hole, length) =>
                    stage.DropZone(
                        hole + new Vector2(0.35f + length / 2, 0),
                        CraftArt.DottedLine(length),
                        length,
                        round.Group
                    )
            ),
        ];
        foreach (var (index, length) in CraftTable.Lengths.Index())
        {
            // Shifts the pieces by one row, so that none lies level with its own line: piece 0 is
            // at height 1.3, piece 1 at -0.1 and piece 2 at 2.7.
            var at = CraftTable.ToolPlace with { Y = holes[(index + 1) % holes.Length].Y };
            var piece = stage.Prop(CraftArt.String(length), at, parent: round.Group);
            Targets(CraftTable.Offer(round, piece, GameCategory.DragDrop), lines, lines[index], bows[index]);
        }
        var partly = round.Section("one bow", game => game.CorrectAnswerFinished);
        partly.Speech.Sound(Sounds.Snap).Wait(0.4);
        // The condition is read when the section plays, not while the stage is built. Until the
        // last bow is tied, the round's closing section gives way to the short one.
        round.Correct.Before.GoTo(partly, when: () => !stage.Game.HasAllCorrectAnswers);
        CraftTable.DragInOrder(round, lines);
        return new()
        {
            opp4Sparkle = Fx.Sparkle.Create(),
            opp3LeftStrings = [.. bows.Select(bow => bow.Part(CraftTable.LeftLoop).Picture())],
            opp3RightStrings = [.. bows.Select(bow => bow.Part(CraftTable.RightLoop).Picture())],
        };
    }

    public static StarSticking Sticking(this Stage stage, CraftTable table, StagedRound round)
    {
        SceneObject[] circles =
        [
            .. CraftTable.StarPlaces.Zip(
                CraftTable.StarHues,
                (at, hue) => stage.DropZone(at, CraftArt.Circle(hue), StarSize, round.Group)
            ),
        ];
        List<SceneObject> pegs = [];
        foreach (var (index, hue) in CraftTable.StarHues.Index())
        {
            // The same shift as for the strings: the pegs of stars 0, 1 and 2 stand at x = 2.55,
            // 4.1 and 1.
            var peg = stage.Prop(
                CraftArt.Peg,
                new Vector2(1 + 1.55f * ((index + 1) % circles.Length), 3),
                parent: round.Group,
                order: 4
            );
            // Parent of the star. StarSticking turns off its picture while the star is pulled and
            // deactivates it once the star is placed, so the star must stay its child.
            var hanging = stage.Prop(
                CraftArt.Cord(CordLength),
                peg.Position - new Vector2(0, CordLength),
                parent: round.Group
            );
            var star = stage.Prop(Shapes.Star.In(hue), hanging.Position, StarSize, hanging);
            var placed = table.OnBook(Shapes.Star.In(hue), circles[index].Position, StarSize);
            Targets(CraftTable.Offer(round, star, GameCategory.DragDrop), circles, circles[index], placed);
            (circles[index].Picture().Alpha, circles[index].Picture().Order) = (0, -7);
            pegs.Add(peg);
        }
        // Each line begins with both points on its peg, and FollowHand then moves the last point
        // with the star.
        var step = new StarSticking
        {
            starCircles = [.. circles.Select(circle => circle.Picture())],
            opp5Sparkle = Fx.Sparkle.Create(),
            strings = [.. pegs.Select(peg => Line(round, peg.Position, peg.Position, Palette.Text, width: 0.05f))],
            centersOfRadei = [.. pegs],
            objToDisable = [.. round.Options.Select(option => option.Object.Parent!)],
            radius = StarReach,
        };
        // The circles and lines start at alpha 0, and this signal fades them in.
        round.Question.Before.Signal(step.Opp5FadeinOptions);
        CraftTable.DragInOrder(round, circles);
        return step;
    }

    /// <summary>No section follows a drop on another place: the option only goes home.</summary>
    private static void Targets(StagedOption option, SceneObject[] places, SceneObject own, SceneObject? placed)
    {
        option.Data.shouldStayVisible = false;
        // Keeps the order of the places, because the steps look targets up by index. Only the
        // option's own place carries the placed picture, so a wrong drop has none to bring up.
        option.Record.targetObjData =
        [
            .. places.Select(place => new TargetObjData
            {
                targetObject = place,
                isCorrectTarget = place == own,
                spriteObject = place == own ? placed : null,
            }),
        ];
    }

    /// <summary>
    /// StringPulling reads points 0 and 1, so a line needs both: the first stays at its anchor and
    /// the second follows the hand.
    /// </summary>
    private static LineRenderer Line(StagedRound round, Vector2 from, Vector2 to, Color color, float width) =>
        new SceneObject("String", round.Group).Add(
            new LineRenderer
            {
                InWorld = true,
                Points = [from, to],
                Color = color.WithAlpha(0),
                Width = width,
                Order = 2,
            }
        );
}
