/*
 * Passes the option's overlaps on to the controller, which decides whether the touched object is a
 * target of this option.
 */
namespace Tembra.Games.Challenge.Game035;

/// <summary>An option that lights whichever of its targets it is held over.</summary>
public sealed class Game_035_InteractionManager : GameOption<Game_035_ChallengeController>
{
    protected override void OnOverlap(Collider other)
    {
        if (!StaticGameValues.CanClickGameOptions)
            return;
        // The former target goes dark first, since a new one can be touched before the old one is
        // left.
        Game.DeavtivateTargetGlow(collidingObj, sequanceId);
        collidingObj = other.Owner;
        Game.CheckTargetGlow(collidingObj, sequanceId);
    }

    protected override void OnOverlapEnd(Collider other)
    {
        Game.DeavtivateTargetGlow(other.Owner, sequanceId);
        collidingObj = null;
    }
}
