using Tembra.Games.Kit.Pieces;

namespace Tembra.Games.Kit.Moves;

/// <summary>
/// How far the child has come in a round, by what anybody can see: how many answers have been taken as right, or else
/// how many places hold something, be it right or wrong. Games keep book of their places in a dozen ways, so this looks
/// at the stage, as the child does.
/// </summary>
internal sealed class Progress(StagedRound round, SceneObject play)
{
    /// <summary>The stage when the question had been asked.</summary>
    private View? before;

    /// <summary>How much of the answer is there, while some of it is not; else 0.</summary>
    public int Done
    {
        get
        {
            var taken = round.Game.correctAnsGivenForCurrentChallenge;
            if (taken > 0)
                return round.Game.HasAllCorrectAnswers ? 0 : taken;
            var filled = Places.Count - Empty.Count;
            return filled < Drags.Count ? filled : 0;
        }
    }

    /// <summary>
    /// The place among the moves of the one that is due: the first whose own place is empty, or else the one after
    /// those done.
    /// </summary>
    public int Next
    {
        get
        {
            var (places, empty) = (Places, Empty);
            return places.Count == Drags.Count && empty.Count > 0 && empty.Count < places.Count
                ? places.IndexOf(empty[0])
                : Done;
        }
    }

    /// <summary>Every place is filled, so that the work can only be handed in.</summary>
    public bool IsFull => Places.Count > 0 && Empty.Count == 0;

    /// <summary>
    /// Up to the first time that the work is handed in. A child who has erred makes some of them again.
    /// </summary>
    private List<Move> Drags
    {
        get
        {
            var button = round.GreenButton?.Thing;
            var moves = round.Turns.Select(turn => turn.Right).TakeWhile(move => move.Thing != button);
            return [.. moves.Where(move => move.Way is not null)];
        }
    }

    /// <summary>
    /// Where the answer goes. Whether a place that takes several things holds enough, a child finds out by handing it
    /// in.
    /// </summary>
    private List<SceneObject> Places
    {
        get
        {
            var drags = Drags;
            var places = drags.Select(move => move.Onto).OfType<SceneObject>().Distinct().ToList();
            return round.GreenButton is null || places.Count == drags.Count ? places : [];
        }
    }

    /// <summary>The places that hold nothing yet. They may overlap, but each thing fills only one.</summary>
    private List<SceneObject> Empty
    {
        get
        {
            var free = Places;
            foreach (var thing in free.Count > 0 ? before?.New ?? [] : [])
            {
                // A friend who moves her arms has not been given anything.
                if (thing.Owner.GetInParent<Friend>() is not null)
                    continue;
                var at = thing.Bounds.Center;
                var reached = free.Where(place => place.Get<Collider>()?.Bounds.Contains(at) == true);
                if (reached.MinBy(place => Vector2.Distance(place.Position, at)) is { } place)
                    free.Remove(place);
            }
            return free;
        }
    }

    /// <summary>The question has been asked, and nothing has been done yet.</summary>
    public void Begin() => before ??= new View(play);
}
