/*
 * Lets the child drag one thing of the end game onto its place. FindDropZone returns the nearest
 * touched target of all entries, and Drop compares it with the targets of the entry that
 * sequanceId points to. A match goes to CheckForAnswer of the manager; otherwise the thing goes
 * home.
 */
namespace Tembra.Games.Guided.Game162;

/// <summary>A thing that the child drags to its own place in the end game.</summary>
public sealed class Game162_EndGameInteraction : GameOption<Game_162_ChallengeController>, IDraggable
{
    public bool CanBeDragged => IsDraggable && StaticGameValues.CanClickGameOptions;

    protected override bool IsDraggable => Game.IsInEndGame;
    protected override bool IsTappable => false;

    private Game162_EndGameManager EndGameManager => Game.Owner.Require<Game162_EndGameManager>();
    private SceneObject[] OwnTargets => EndGameManager.endData[sequanceId].targetObject;

    protected override SceneObject? FindDropZone() =>
        EndGameManager
            .endData.SelectMany(entry => entry.targetObject)
            .Where(Touches)
            .MinBy(target => Vector2.DistanceSquared(target.Position, Owner.Position));

    protected override void Drop(SceneObject? zone)
    {
        if (OwnTargets.Contains(zone))
        {
            EndGameManager.CheckForAnswer(sequanceId);
            return;
        }
        // A drop on nothing also ends here, but only a wrong target, where zone is not null, plays
        // the incorrect section.
        Game.SendHome(Owner, reopenInput: true);
        if (zone is not null)
            Game.JumpToSpecificTime(EndGameManager.incorrectAnswerTime);
    }
}
