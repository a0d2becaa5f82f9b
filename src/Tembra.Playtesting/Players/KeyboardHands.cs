using Tembra.Headless;

namespace Tembra.Playtesting.Players;

/// <summary>Makes moves with the arrows and Enter, watching the focus frame as a child would.</summary>
internal sealed class KeyboardHands(TestHost host) : Hands(host)
{
    private const int MostPresses = 80;
    private const int MostSteeringFrames = 600;
    private const float NearEnough = 0.12f;

    private static readonly (Key Key, Vector2 Direction)[] Arrows =
    [
        (Key.Right, Vector2.UnitX),
        (Key.Left, -Vector2.UnitX),
        (Key.Up, Vector2.UnitY),
        (Key.Down, -Vector2.UnitY),
    ];

    private readonly IterationScript keys = World.Find<IterationScript>(includeInactive: true)!;

    private string? astray;

    /// <summary>The challenge in which something may have been carried away from where the arrows know it.</summary>
    private int challengeBegun = -1;

    private SceneObject? Focused => keys.tempHighlightedObject;

    public override string? Perform(Move move)
    {
        if (move.Brush is { } brush)
            return Draw(Move.Drag(brush, move.Way!()));
        if (!Reach(move.Thing))
            return $"does not let the arrows reach {move.Thing.Name}";

        challengeBegun = World.Find<ChallengeController>()?.ChallengeId ?? 0;
        Host.Press(Key.Enter);
        if (move.Way is null || astray is not null)
            return astray;
        foreach (var point in move.Way())
            if (!Steer(move, point))
                return $"does not let the arrows carry {move.Thing.Name} to {point}";
        if (Focused == move.Thing)
            Host.Press(Key.Enter);
        return null;
    }

    /// <summary>Takes the brush to the line's start, and holds Shift from there on.</summary>
    private string? Draw(Move brush)
    {
        if (!Reach(brush.Thing))
            return "does not let the arrows reach the brush";

        Host.Press(Key.Enter);
        var way = brush.Way!();
        var arrives = Steer(brush, way[0]);
        Host.Loop.Input.KeyDown(Key.LeftShift);
        Host.Step(2);
        arrives &= way.All(point => Steer(brush, point));
        Host.Loop.Input.KeyUp(Key.LeftShift);
        Host.Step();
        Host.Press(Key.Enter);
        return arrives ? null : "does not let the arrows take the brush along its line";
    }

    /// <summary>
    /// From each object, tries first the arrow that points most nearly at the target, and then the others.
    /// </summary>
    private bool Reach(SceneObject target)
    {
        Dictionary<(SceneObject?, Key), int> tried = [];
        for (var presses = 0; Focused != target && presses < MostPresses; presses++)
        {
            var (here, towards) = (Focused, target.Position - (Focused?.Position ?? -Screen.Bounds.Size));
            var arrow = Arrows
                .MinBy(arrow => (tried.GetValueOrDefault((here, arrow.Key)), -Vector2.Dot(arrow.Direction, towards)))
                .Key;
            tried[(here, arrow)] = tried.GetValueOrDefault((here, arrow)) + 1;
            var place = here?.Position;
            Host.Press(arrow);
            // What walks past is elsewhere by now.
            if (here is not null && here.Position == place && Focused is { } there && LeadsAstray(here, arrow, there))
                astray = $"has a {arrow} arrow that leads the other way, from {here.Name} to {there.Name}";
        }
        return Focused == target;
    }

    /// <summary>
    /// Past the end of a row it may go round, but not while another answer stands where the arrow points.
    /// </summary>
    private bool LeadsAstray(SceneObject from, Key arrow, SceneObject to)
    {
        if (
            arrow is not (Key.Left or Key.Right)
            || World.Find<ChallengeController>() is not { } game
            || game.ChallengeId == challengeBegun
        )
            return false;
        var sign = arrow == Key.Right ? 1 : -1;
        SceneObject[] row =
        [
            .. game
                .Options.Select(option => option.interactionObject)
                .Where(option => IterationScript.CanBeTouched(option) && FocusGraph.AreSideBySide(from, option)),
        ];
        float Ahead(SceneObject thing) => sign * (thing.Position.X - from.Position.X);
        return row.Contains(from) && row.Contains(to) && Ahead(to) < -NearEnough && row.Any(thing => Ahead(thing) > 1);
    }

    private bool Steer(Move move, Vector2 point)
    {
        for (var frame = 0; frame < MostSteeringFrames; frame++)
        {
            Key[] wanted =
            [
                .. Arrows
                    .Where(arrow => Vector2.Dot(arrow.Direction, point - move.Grip) > NearEnough)
                    .Select(arrow => arrow.Key),
            ];
            // Some games take a piece out of the child's hand as soon as it arrives.
            if (wanted.Length == 0 || Focused != move.Thing)
                return true;
            Host.Hold(Host.FrameTime, wanted);
        }
        return false;
    }
}
