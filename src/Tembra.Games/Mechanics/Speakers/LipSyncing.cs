namespace Tembra.Games.Mechanics;

/// <summary>For a game in which the voice passes from one mouth to another.</summary>
public static class LipSyncing
{
    /// <param name="gestures">Whether hands move with the speech from now on; as before, if not given.</param>
    public static void SpeakWith(this ChallengeController game, SpriteResolver mouth, bool? gestures = null)
    {
        var lipSync = game.Owner.Require<CharacterAnimator>();
        lipSync.ChangeMouthSprite(mouth);
        lipSync.IsHandGestureRequired = gestures ?? lipSync.IsHandGestureRequired;
    }
}
