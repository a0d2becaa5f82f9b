namespace Tembra.Games.Challenge.Game496;

/// <summary>
/// Sees a shape with straight sides in the sticks on the board, whatever its size, and however they overlap.
/// </summary>
/// <param name="sides">A type of stick for each side, round the shape. All that are parallel to it will do.</param>
/// <param name="isRegular">Whether its sides are equally long.</param>
public sealed class Outline(IReadOnlyList<int> sides, bool isRegular)
{
    public bool IsClosed(IReadOnlyCollection<Stick> sticks) =>
        ClosedIn(sticks).Any(shape => !isRegular || HasEvenSides(shape));

    /// <summary>Whether it is closed, but longer than it should be.</summary>
    public bool IsUneven(IReadOnlyCollection<Stick> sticks) =>
        isRegular && ClosedIn(sticks).Any(shape => !HasEvenSides(shape));

    /// <summary>Whether it would be closed, were one side not shorter or longer than it should be.</summary>
    public bool IsLopsided(IReadOnlyCollection<Stick> sticks) =>
        ShapesIn(sticks).Any(shape => Array.FindAll(shape, side => !side.IsCoveredBy(sticks)) is [{ IsBegun: true }]);

    private static bool HasEvenSides(Side[] shape) =>
        shape.Max(side => side.Length) - shape.Min(side => side.Length) <= Side.Slack;

    private IEnumerable<Side[]> ClosedIn(IReadOnlyCollection<Stick> sticks) =>
        ShapesIn(sticks).Where(shape => Array.TrueForAll(shape, side => side.IsCoveredBy(sticks)));

    /// <summary>All shapes whose sides run along sticks.</summary>
    private IEnumerable<Side[]> ShapesIn(IReadOnlyCollection<Stick> sticks)
    {
        IEnumerable<Stick[]> choices =
        [
            [],
        ];
        foreach (var type in sides)
        {
            var lines = sticks.Where(stick => stick.IsParallelTo(type)).ToList();
            choices = choices.SelectMany(_ => lines, (chosen, line) => (Stick[])[.. chosen, line]);
        }
        return choices.Select(lines =>
            (Side[])
                [
                    .. lines.Select(
                        (line, at) =>
                            new Side(
                                line,
                                From: line.Crossing(lines[(at + lines.Length - 1) % lines.Length]),
                                To: line.Crossing(lines[(at + 1) % lines.Length])
                            )
                    ),
                ]
        );
    }

    /// <summary>The line on which a stick lies, from one corner to the next.</summary>
    private readonly record struct Side(Stick Stick, Vector2 From, Vector2 To)
    {
        /// <summary>By so much may a stick miss its place, for the width of the sticks hides it.</summary>
        public const float Slack = 0.3f;

        public float Length => Vector2.Distance(From, To);

        /// <summary>Whether its stick at least ends at a corner.</summary>
        public bool IsBegun
        {
            get
            {
                var (start, end) = Part(Stick);
                return Length > Slack && (MathF.Abs(start) < Slack || MathF.Abs(end - Length) < Slack);
            }
        }

        public bool IsCoveredBy(IReadOnlyCollection<Stick> sticks)
        {
            if (Length < Slack)
                return false;
            var reached = 0f;
            foreach (var (start, end) in sticks.Where(LiesHere).Select(Part).Order())
                if (start < reached + Slack)
                    reached = MathF.Max(reached, end);
            return reached > Length - Slack;
        }

        private bool LiesHere(Stick stick)
        {
            var (start, end) = Part(stick);
            return stick.IsParallelTo(Stick.Type)
                && MathF.Abs(Vector2.Cross(stick.Owner.Position - From, Vector2.Normalize(To - From))) < Slack
                && start > -Slack
                && end < Length + Slack;
        }

        /// <summary>From where to where a stick reaches, measured from the first corner.</summary>
        private (float Start, float End) Part(Stick stick)
        {
            var (from, along) = (From, Vector2.Normalize(To - From));
            var (one, other) = (At(stick.endsOfStick[0]), At(stick.endsOfStick[1]));
            return (MathF.Min(one, other), MathF.Max(one, other));

            float At(EndOfStick end) => Vector2.Dot(end.Position - from, along);
        }
    }
}
