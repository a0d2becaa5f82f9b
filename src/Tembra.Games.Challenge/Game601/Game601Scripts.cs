using Tembra.Games.Challenge.Sets.AnimalSums;

namespace Tembra.Games.Challenge.Game601;

/// <inheritdoc/>
public sealed class Override_Game_601_InteractionManager : SumTile;

/// <inheritdoc/>
public sealed class Game_601_AnimalInteractionScript : CountingAid;

/// <summary>
/// Enter wiggles an animal, and the host comes back within reach at the end, when a tap on them is awaited.
/// </summary>
public sealed class Override_Game_601_KeyboardAccessibilityManagerGenericScript : StageKeyboard
{
    private AnimalSumController challengeControllerInstanceNew => (AnimalSumController)game_ChallengeController!;

    public override bool FunctionForIteration(SceneObject obj) =>
        obj.Tag == FocusTags.Host
            ? !isIntrofinished || (challengeControllerInstanceNew.StartQaroTouch && !isEndChallengeCompleted)
            : base.FunctionForIteration(obj);
}
