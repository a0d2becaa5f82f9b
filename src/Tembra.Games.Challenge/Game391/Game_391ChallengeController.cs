using Tembra.Games.Sets.OrderedLights;

namespace Tembra.Games.Challenge.Game391;

/// <summary>
/// The ordered-tap game in which each option is lit once. A child who has touched a wrong one may still correct herself.
/// </summary>
public sealed class Game_391ChallengeController : LightsController
{
    /// <summary>A wrong option, unless another was touched after it.</summary>
    private int? touched;

    public override void CheckForCorrectAnswer(int itemSeqId)
    {
        touched = null;
        if (IsHostSpeaking || IsCorrectTap(itemSeqId))
        {
            base.CheckForCorrectAnswer(itemSeqId);
            return;
        }
        touched = itemSeqId;
        World.Find<CountedAnswers>()!.Touch(OptionObject(itemSeqId), things: 1, isRight: false, Choose);

        void Choose()
        {
            if (touched == itemSeqId)
                base.CheckForCorrectAnswer(itemSeqId);
        }
    }
}

public sealed class Game_391InteractionManager : LightOption;
