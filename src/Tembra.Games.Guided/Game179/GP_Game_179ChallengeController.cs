namespace Tembra.Games.Guided.Game179;

/// <summary>The right option slides to its target, and the answer counts once it is there.</summary>
public sealed class GP_Game_179ChallengeController : GuidedTapController
{
    public required AudioClip sparkleAudio;

    protected override Mouths Mouths => Mouths.FirstAtEnd | Mouths.GesturesAtEnd;
    protected override Reset Reset => Reset.BlankPictures | Reset.Show;

    public void SwitchTOFirstMouthResolver() => SwitchMouthResolver();

    protected override void ScoreCorrectTap(Answer answer)
    {
        PlayCorrectSound(answer);
        var target = answer.Option.targetObjData[0];
        var place = target.targetObject!.Position;
        TransformAnimation.Fly(
            answer.Object,
            place,
            withScaling: false,
            option =>
            {
                target.spriteObject?.Active = true;
                option.Active = false;
                SparkleAt(place);
                audioManagerInstance.PlayAudioClip(sparkleAudio);
                Celebrate();
                RecordAnswer(answer);
                CountCorrectAnswer(answer);
            }
        );
    }
}
