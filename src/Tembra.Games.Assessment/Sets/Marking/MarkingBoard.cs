namespace Tembra.Games.Assessment.Sets.Marking;

/// <summary>One of the things among which the child marks. Its mark is a star.</summary>
public sealed record Markable(SceneObject Thing, Choice Choice, bool IsRight);

/// <summary>Turns a round into a hunt: its answer hangs there three times, to be starred and then handed in.</summary>
public static class MarkingBoard
{
    private const int Columns = 3;

    private static readonly bool[] IsRight = [true, false, false, false, true, true];
    private static readonly Vector2 Room = new(3, 2.4f);
    private static readonly Line MarkAll = new(
        "You can find it three times. Put a star on each one.",
        "Hay tres. Ponles una estrella."
    );

    public static Markable[] Lay(Stage stage, StagedRound round, Holder holder, Bounds area)
    {
        var wrong = new Queue<Choice>(round.Lesson.Wrong);
        var choices = Array.ConvertAll(IsRight, right => right ? round.Lesson.Right[0] : wrong.Dequeue());
        var looks = Mounting.All([.. choices.Select(choice => choice.Picture)], _ => holder);
        var places = Layout.Grid(Columns, area).Places(choices.Length, 0);
        round.Question.Speech.Say(MarkAll + Patter.PressGreen);
        round.Prompt.Speech.Say(MarkAll + Patter.PressGreen);
        return [.. choices.Select((choice, i) => new Markable(Place(looks[i].Whole, places[i]), choice, IsRight[i]))];

        SceneObject Place(Sprite look, Vector2 at)
        {
            var thing = stage
                .Prop(look.Fitted(Room.X, Room.Y).Resting(Posture.Floats), at, parent: round.Group)
                .Touchable();
            stage
                .Prop(Marks.Star(thing.Picture().Bounds.Size), at, parent: thing, order: 2)
                .Named(nameof(OptionPart.Mark))
                .Hidden();
            return thing;
        }
    }

    /// <summary>Starring the right ones, or once a wrong one in place of the first, and then the button.</summary>
    public static IEnumerable<Turn> Turns(Markable[] items, SceneObject button)
    {
        var mistake = Move.Tap(items.First(item => !item.IsRight).Thing);
        return items
            .Where(item => item.IsRight)
            .Select(
                (item, index) =>
                    new Turn(Move.Tap(item.Thing), index == 0 ? mistake : null) { WrongEndsIt = true, IsToggle = true }
            )
            .Append(new Turn(Move.Tap(button)));
    }
}
