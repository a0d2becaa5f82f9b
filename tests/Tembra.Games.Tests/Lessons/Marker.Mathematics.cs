/*
 * Works out the right answers of counting, comparing, shape, pattern and sorting lessons from the
 * question and the names and sizes of pictures. Mathematics asks its groups in turn, and each maps
 * the lesson's type to a predicate on a choice, or to null if it has no rule. Most rules come down
 * to a few shapes: a choice shows a given number, is an extreme, comes at its place in an order,
 * or shares its kind with others. Since amounts and kinds are read from picture names, renaming a
 * picture can change a verdict.
 */
using System.Text.RegularExpressions;
using static Tembra.Games.Tests.Lessons.Clues;

namespace Tembra.Games.Tests.Lessons;

internal sealed partial class Marker
{
    /// <summary>
    /// A piece names each cell it covers with a two-digit number, so the pieces of a right answer
    /// must name nine such numbers together.
    /// </summary>
    private const int CellsOfASquare = 9;

    /// <summary>
    /// Ordered from empty to full, because the index of a name serves as the amount when the
    /// question asks for the most or the least.
    /// </summary>
    private static readonly string[] FillLevels = ["empty cup", "cup with a little juice", "half-full cup", "full cup"];

    /// <summary>
    /// The order of the groups decides for a lesson that more than one of them could judge; the
    /// first rule that is not null is used.
    /// </summary>
    private Func<Choice, bool>? Mathematics(Lesson lesson) =>
        Numbers(lesson) ?? Comparisons(lesson) ?? Geometry(lesson) ?? Patterns(lesson) ?? Kinds(lesson);

    /// <summary>
    /// Spoken accepts a text with exactly one number word and throws otherwise. That is why "Which
    /// one" is taken out first, and why the text for making a number is cut from "make" on.
    /// Clues.Numbers needs its class name, as Numbers alone is this method. An equation adds its
    /// second number if the picture's name has a plus and subtracts it if not: 5 and 2 give 7 or 3.
    /// A missing number is tried out: 3, gap, 5 is evenly spaced only with 4.
    /// </summary>
    private Func<Choice, bool>? Numbers(Lesson lesson) =>
        lesson switch
        {
            HowMany
            or PartOfAGroup
            or QuickLook
            or MatchTheNumeral
            or MeasureWithCubes
            or HowTall
            or TeenNumbers
            or EqualParts
            or CountingSupplies
            or CountOutToNumeral => Shows(shown[0]),
            NumeralNames or CountOutByEar or TwoWaysToShow or FindTheGroup => Shows(
                Spoken(question.Replace("Which one", ""))
            ),
            Adding
            or AddingGroups
            or AddingToTwenty
            or WrittenSums
            or TenAndSomeMore
            or FingerCounting
            or CountTheTiles => Shows(shown.Sum()),
            MissingPart => Shows(Clues.Numbers(round.Shown[0])[1] - shown[0]),
            TurnAroundSums => choice =>
                Clues.Numbers(choice.Picture).Take(2).Order().SequenceEqual(shown.Select(count => (int)count).Order()),
            OneMoreOneLess => Shows(shown[0] + (wantsMore ? 1 : -1)),
            CountingOn => Shows(shown[0] + 1),
            TakingAway => Shows(shown[0] - Clues.Numbers(round.Shown[0])[^1]),
            ZebraStories => Shows(question.Contains("left") ? counts[0] - counts[1] : counts.Sum()),
            MakeANumber => Shows(Spoken(question[question.IndexOf("make")..]) - shown[0]),
            Equations => Shows(
                shown[0] + Clues.Numbers(round.Shown[0])[1] * (round.Shown[0].Name.Contains('+') ? 1 : -1)
            ),
            WaysToMake => choice => Clues.Numbers(choice.Picture).Take(2).Sum() == shown[0],
            NumberPairs => choice => Clues.Numbers(choice.Picture).Sum() == shown[0],
            NameTheParts => choice => shown.Contains(Amount(choice.Picture)),
            Balancing => Together(round.Right.Sum(brick => Amount(brick.Picture)) == Spoken(question)),
            MissingNumber => choice =>
                IsEvenlySpaced([.. shown.Select(n => double.IsNaN(n) ? Amount(choice.Picture) : n)]),
            TwoMissingNumbers => InOrder(Missing(shown), choice => Amount(choice.Picture)),
            OrderDots or OrderNumerals => InOrder(
                Enumerable.Range(Spoken(question), round.Right.Count),
                choice => (int)Amount(choice.Picture)
            ),
            CountingInOrder => InOrder(Enumerable.Range(1, Spoken(question)), choice => (int)Amount(choice.Picture)),
            PlacesOnATrain => Shows(Place(question, offered.Length)),
            NumeralsAmongLetters => choice => char.IsDigit(Text(choice.Picture)[0]),
            ReadTheClock => choice => Time(choice.Picture) == Time(round.Shown[0]),
            FindTheClock => choice =>
                Time(choice.Picture) == $"{Spoken(question)}:{(question.Contains("thirty") ? "30" : "00")}",
            _ => null,
        };

    /// <summary>
    /// Two groups are compared by matching "the first is larger" with "more is wanted": for 5 and
    /// 3, "more" picks index 0 and "fewer" index 1. Fullness has two rules whose guards look at the
    /// question: a named level is compared with the start of the picture's name, "half full" as
    /// "half-full", and "most" or "least" goes by FillLevels. If neither word occurs, no rule
    /// applies. Places in a line are counted from 1, so one is taken off for the index.
    /// </summary>
    private Func<Choice, bool>? Comparisons(Lesson lesson) =>
        lesson switch
        {
            MostAndFewest or MoreAndFewer or GreatestAndLeast or LongAndTall => Shows(
                wantsMore ? amounts.Max() : amounts.Min()
            ),
            MoreThan => choice => Amount(choice.Picture) > shown[0],
            MoreOrTheSame => Shows(counts.Max()),
            CompareGroups or SortAndCompare => choice =>
                round.Shown[shown[0] > shown[1] == wantsMore ? 0 : 1].Name.Contains($" {choice.Picture} "),
            HoldsTheMost => IsExtreme(wantsMore, choice => choice.Picture.Size.Y),
            BigAndSmall => IsExtreme(wantsMore, choice => choice.Picture.Size.X),
            TallAndLongAnimals => IsExtreme(!question.Contains("shorter"), choice => choice.Picture.Size.X),
            TallerAndShorter => choice =>
                Math.Sign((int)choice.Value - round.Quantities[0].Count) == (question.Contains("taller") ? 1 : -1),
            SizeOrder => InOrder(
                BySize(round.Right, fromLargest: Regex.IsMatch(question, "biggest|tallest")),
                choice => choice.Picture
            ),
            FullAndEmpty when Regex.Match(question, "half full|full|empty") is { Success: true } level => choice =>
                choice.Picture.Name.StartsWith(level.Value.Replace(' ', '-')),
            FullAndEmpty when Regex.IsMatch(question, "most|least") => IsExtreme(
                wantsMore,
                choice => Array.IndexOf(FillLevels, choice.Picture.Name)
            ),
            PlacesInLine => choice => choice.Picture.Name == Row(round.Shown[0])[Place(question, offered.Length) - 1],
            MakingGraphs => choice => round.Shown.MaxBy(Amount)!.Name.Contains($" {choice.Picture} "),
            PictureGraphs => MarkGraph(),
            _ => null,
        };

    /// <summary>
    /// A shape's name must end the picture's name or be followed by " turned", and the space before
    /// it keeps a longer word with the same ending from matching. Solids are counted by their flat
    /// faces, with 6 for those not listed. A shape fits a puzzle if some piece has twice as many
    /// corner values as the shape has sides, 6 for a triangle.
    /// </summary>
    private Func<Choice, bool>? Geometry(Lesson lesson) =>
        lesson switch
        {
            FlatShapes or SolidShapes => choice =>
                Regex.IsMatch(choice.Picture.Name, $" {question["Find the ".Length..^1]}( turned|$)"),
            AllOfAShape or BuildingShapes or FillTheOutline => choice =>
                question.Split(" with ")[^1].Contains(ShapeIn(choice.Picture).English.Name),
            SidesAndCorners => Shows(ShapeIn(round.Shown[0]).Sides),
            FacesOfSolids => Shows(
                ShapeIn(round.Shown[0]).English.Name switch
                {
                    "sphere" => 0,
                    "cone" => 1,
                    "cylinder" => 2,
                    "pyramid" => 5,
                    _ => 6,
                }
            ),
            ShapesFromShapes => Shows(shown[1]),
            FittingShapes => choice =>
                FittingShapes
                    .Puzzles.Single(puzzle => puzzle.Outline.Name == round.Shown[0].Name)
                    .Pieces.Any(piece => piece.Corners.Length == 2 * ShapeIn(choice.Picture).Sides),
            FillingASquare => Together(
                round.Right.Sum(piece => Regex.Count(piece.Picture.Name, @"\b\d\d\b")) == CellsOfASquare
            ),
            TurningAndSizing or PlanningAPath => IsNamed,
            _ => null,
        };

    /// <summary>
    /// To keep a pattern going, the choice's row is joined to the shown one and the whole must
    /// repeat: red, blue, red with blue has period 2 in a length of 4 and passes, while with red
    /// the period is 3 and it fails. Burger layers are expected in the order in which the question
    /// names them.
    /// </summary>
    private Func<Choice, bool>? Patterns(Lesson lesson) =>
        lesson switch
        {
            CopyThePattern => choice => choice.Picture.Name == round.Shown[0].Name,
            Games.Lessons.Mathematics.Patterns => choice =>
                Regex.IsMatch(round.Shown[0].Name, $@", {choice.Picture}( \d+)?$"),
            RowLesson => choice => Repeats(Row(choice.Picture)),
            KeepThePatternGoing => choice => Repeats([.. Row(round.Shown[0]), .. Row(choice.Picture)]),
            GemPatterns => InOrder(
                Continued([.. round.Shown.Select(picture => picture.Name)]),
                choice => choice.Picture.Name
            ),
            EchoTunes => choice => choice.Picture.Name == Row(round.Shown[0])[0],
            BurgerOrders => InOrder(
                Regex.Matches(question, @"(?:First|Then|Last),? (the \w+)").Select(layer => layer.Groups[1].Value),
                choice => ((Ingredient)choice.Value).The.English
            ),
            _ => null,
        };

    /// <summary>
    /// The order of the cases matters. With nothing shown, a kind is found among the choices
    /// themselves; with a picture shown, the later case compares topics with that picture. Asking
    /// for the longest car must likewise come before the general rule, which reads only paint,
    /// badge and helmet. Socks match when exactly two share a name apart from its first word.
    /// </summary>
    private Func<Choice, bool>? Kinds(Lesson lesson) =>
        lesson switch
        {
            AllOfAKind or FindBothOfAKind when shown.Length == 0 => choice => CountLike(choice) > 1,
            OddOneOut => choice => CountLike(choice) == 1,
            AllOfAKind or Sorting => choice => TopicIn(choice.Picture.Name) == TopicIn(round.Shown[0].Name),
            SortIntoThree or WhichGroup => choice => TopicIn(Row(choice.Picture)[0]) == TopicIn(round.Shown[0].Name),
            MatchingSocks => choice =>
                offered.Count(other => WithoutFirstWord(other.Picture) == WithoutFirstWord(choice.Picture)) == 2,
            SortingShells => choice => Row(choice.Picture).Distinct().Count() == 1,
            ColorNames => choice => question == $"Find the {choice.Picture.Name}.",
            PlayingWithBlocks when Regex.Match(question, "blue|yellow|red") is { Success: true } color => choice =>
                choice.Picture.Name.StartsWith(color.Value),
            StockingTheStall when offered.Any(IsNamed) => IsNamed,
            CarSpotting when question.Contains("longest") => IsExtreme(true, choice => ((Racer)choice.Value).Length),
            CarSpotting => choice => Describes((Racer)choice.Value),
            _ => null,
        };

    /// <summary>
    /// Towers are measured by the number in their name and other pictures by their area, so a list
    /// should hold one sort or the other. The factor -1 turns the order round for questions that
    /// start from the biggest.
    /// </summary>
    private static IEnumerable<Sprite> BySize(IEnumerable<Choice> choices, bool fromLargest) =>
        choices
            .Select(choice => choice.Picture)
            .OrderBy(picture =>
                (picture.Name.EndsWith("tower") ? Amount(picture) : picture.Size.X * picture.Size.Y)
                * (fromLargest ? -1 : 1)
            );

    /// <summary>
    /// Keeps the space in front: "left striped sock" gives " striped sock". The name must contain a
    /// space, since without one the range has a negative start and throws.
    /// </summary>
    private static string WithoutFirstWord(Sprite picture) => picture.Name[picture.Name.IndexOf(' ')..];

    /// <summary>
    /// The choice itself is counted, so 1 means that it stands alone and 2 that it has one partner.
    /// </summary>
    private int CountLike(Choice choice) =>
        offered.Count(other => TopicIn(other.Picture.Name) == TopicIn(choice.Picture.Name));

    /// <summary>
    /// The pattern covers the question from start to end, so a car that has only the right paint
    /// does not pass when a badge is asked for as well.
    /// </summary>
    private bool Describes(Racer car) =>
        Regex.IsMatch(
            question,
            $@"^Which (car is {car.Paint}|car has {car.Badge?.English.A}|driver has a {car.Helmet} helmet|car is {car.Paint} and has {car.Badge?.English.A})\?$"
        );

    private Func<Choice, bool> MarkGraph()
    {
        // Reads the rows from the picture's name: "3 dog, 5 cat in" gives dog 3 and cat 5. A kind
        // may appear only once, as a repeated key throws.
        var rows = Regex
            .Matches(round.Shown[0].Name, @"(\d+) (\w+)(,| in)")
            .ToDictionary(row => row.Groups[2].Value, row => int.Parse(row.Groups[1].Value));
        // "How many dogs are" asks for a number, so the choice's amount is compared with that row.
        // In any other question the choice is itself a row, and rows that tie for the most or the
        // fewest all count as right.
        var asked = Pictures.All.FirstOrDefault(thing => question.StartsWith($"How many {thing.English.Plural} are"));
        return asked is not null
            ? choice => Amount(choice.Picture) == rows[asked.English.Name]
            : choice => rows[$"{choice.Value}"] == (wantsMore ? rows.Values.Max() : rows.Values.Min());
    }
}
