namespace Tembra.Games.Assessment.Game035;

/// <summary>
/// The child pulls the end of a string, option 0, from its ball to a target. The ball turns as it unwinds.
/// </summary>
public sealed class StringPulling : CraftStep
{
    /// <summary>The point of the target where the string ends.</summary>
    public const string StringsEnd = "String's end";

    private const float DegreesPerUnit = -30;

    public required SceneObject stringBall;

    /// <summary>The ball of the next step, which starts out turned as this one ends.</summary>
    public required SceneObject opp3StringBall;

    /// <summary>From the ball to the string's end, in the world.</summary>
    public required LineRenderer stringLine;
    public required SceneObject pinkArrow;
    public required SceneObject opp2FullString;
    public required ParticleEmitter opp2Sparkle;

    private bool canRotateball;
    private float initRotation;

    public override bool FadesOptionsIn => false;
    public override bool ForgivesWrongTarget => true;
    public override bool GivesUpAsTimeOut => true;

    private SceneObject StringEnd => Game.OptionObject(0);
    private SceneObject? Goal => Game.Options[0].targetObjData[0].targetObject;
    private float Turn => DegreesPerUnit * Vector2.Distance(stringLine.Points[0], stringLine.Points[1]);

    public void Opp2FadeinOptions()
    {
        FadeInMaterial(stringLine, Game.effectManagerInstance.fadeSpeed);
        FadeInSprite(pinkArrow);
        FadeInSprite(Goal);
        Game.CloseOptions();
        stringLine.SetPoint(1, pinkArrow.Position);
        (canRotateball, initRotation) = (true, stringBall.Rotation - Turn);
    }

    public void Opp2FadeOutOptions()
    {
        FadeOutMaterial(stringLine, Game.effectManagerInstance.fadeSpeed);
        FadeOutSprite(pinkArrow);
        FadeOutSprite(Goal);
        canRotateball = false;
    }

    public override void Invite() => StringEnd.Require<Animator>().Enabled = true;

    public override double BeginPrompt()
    {
        StringEnd.Require<InteractionManager>().AbandonDrag();
        (StringEnd.Require<Animator>().Enabled, StringEnd.LocalPosition) = (false, Vector2.Zero);
        Game.CloseOptions();
        return base.BeginPrompt();
    }

    public override void FollowHand()
    {
        if (!canRotateball || stringLine.Points[1] == pinkArrow.Position)
            return;
        stringLine.SetPoint(1, pinkArrow.Position);
        stringBall.Rotation = initRotation + Turn;
    }

    public override void TakeRight(Answer answer)
    {
        FadeOutSprite(Goal);
        opp2Sparkle.PlayAt(Goal!.Part(StringsEnd).Position);
        (stringLine.Owner.Active, opp2FullString.Active, canRotateball) = (false, true, false);
        opp3StringBall.Rotation = stringBall.Rotation;
    }

    public override void ShowSolution() => Opp2FadeOutOptions();

    public override void End() => Opp2FadeOutOptions();
}
