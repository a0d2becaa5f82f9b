namespace Tembra.Games.Guided.Shared;

/// <summary>A drag game in which a right option glides in a straight line onto the picture that then stands for it.</summary>
public abstract class GlidingDropController : GuidedDragController
{
    protected static readonly PlayRules GlidingDropRules = PlayRules.GuidedDrag with { DemoOption = 0 };

    public override PlayRules PlayRules => GlidingDropRules;
    protected virtual double GlideTime => FadeSpeed;

    public void SwitchMouth() => SwitchToSecondMouthResolver();

    /// <summary>Cheers the demonstrated drop, which the timeline shows.</summary>
    public void Opp1SparkleAndSound()
    {
        SparkleOn(Array.Find(Options[0].targetObjData, target => target.isCorrectTarget)!.spriteObject!);
        audioManagerInstance.PlaySfxAudios(true);
    }

    protected virtual void SparkleOn(SceneObject picture) => SparkleAt(picture.Position);

    protected override void CarryToTarget(Answer answer)
    {
        if (StaticGameValues.ShouldCorrectObjMoveToTarget)
            base.CarryToTarget(answer);
        else
            TransformCorrectAns(answer, answer.Target!.spriteObject!);
    }

    private void TransformCorrectAns(Answer answer, SceneObject targetObject) =>
        answer
            .Object.MoveTo(targetObject.Position, GlideTime)
            .Ease(Ease.Linear)
            .Then(() =>
            {
                SparkleOn(targetObject);
                Land(answer);
            });
}
