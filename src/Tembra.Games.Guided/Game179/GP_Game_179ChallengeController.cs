/*
 * Holds back the scoring of a correct tap until the block has reached its gap. The sound plays at
 * once; the landing callback then swaps the pictures, celebrates, records and counts the answer,
 * and fades the other options.
 */
namespace Tembra.Games.Guided.Game179;

/// <summary>The right option slides to its target, and the answer counts once it is there.</summary>
public sealed class GP_Game_179ChallengeController : GuidedController
{
    public required AudioClip sparkleAudio;

    public override PlayRules PlayRules { get; } =
        PlayRules.Guided with
        {
            Mouths = Mouths.FirstAtEnd | Mouths.GesturesAtEnd,
        };

    public void SwitchTOFirstMouthResolver() => SwitchMouthResolver();

    protected override void ScoreCorrectTap(Answer answer)
    {
        // Only this sound answers the tap directly. Counting here as well would let the game move
        // on while the block is still in flight.
        PlayCorrectSound(answer);
        var target = answer.Option.targetObjData[0];
        var gap = target.targetObject!;
        TransformAnimation.Fly(
            answer.Object,
            gap.Position,
            withScaling: false,
            option =>
            {
                (target.spriteObject!.Active, gap.Picture().Enabled, option.Active) = (true, false, false);
                // By now the mended piece has replaced both the gap and the flying block, so the
                // sparkle plays over a whole row.
                SparkleAt(gap.Position);
                audioManagerInstance.PlayAudioClip(sparkleAudio);
                Celebrate();
                RecordAnswer(answer);
                CountCorrectAnswer(answer);
                FadeRemainingOptions(answer);
            }
        );
    }
}
