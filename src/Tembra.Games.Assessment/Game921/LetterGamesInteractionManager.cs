using Tembra.Art.Children;

namespace Tembra.Games.Assessment.Game921;

/// <summary>
/// A letter in the ice. The avatar looks up at it once it is tapped, except in the practice opportunity.
/// </summary>
public sealed class LetterGamesInteractionManager : GameOption<EE_LetterGameChallengeController>
{
    protected override void SubmitTap()
    {
        base.SubmitTap();
        if (Game.QuestionId == 0)
            return;
        Game.ShowSideAvatar();
        Game.PlayAvatarAnimation(ChildMoves.LookUp);
    }
}
