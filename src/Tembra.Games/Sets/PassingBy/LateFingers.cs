namespace Tembra.Games.Sets.PassingBy;

/// <summary>
/// A small child's finger comes down up to 0.8 seconds after it has set out, and the right answer has gone on to the left by
/// then. So what it leaves behind still belongs to it, though the next one may be there.
/// </summary>
public static class LateFingers
{
    /// <summary>What is touched of an answer from here on, just before its middle, is never meant for the one ahead.</summary>
    private const float Front = -0.3f;

    public static void Allow(StagedRound round)
    {
        var targets = round.Options.ConvertAll(option => option.Object.Require<BoxCollider>());
        var (min, max) = targets[0].LocalBounds;
        var apart = targets[1].Owner.Position - targets[0].Owner.Position;
        round.Prepare(() =>
        {
            foreach (var (place, target) in targets.Index())
            {
                var area = new Bounds(min, max);
                if (place > 0 && round.Options[place - 1].IsRight)
                    area = new(min with { X = Front }, max);
                else if (round.Options[place].IsRight)
                    // They may drift at different heights.
                    area = new(
                        min with
                        {
                            Y = min.Y - Math.Abs(apart.Y),
                        },
                        new(apart.X + Front, max.Y + Math.Abs(apart.Y))
                    );
                (target.Size, target.Offset) = (area.Size, area.Center);
            }
        });
    }
}
