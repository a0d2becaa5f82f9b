namespace Tembra.Games.Assessment.Game035;

/// <summary>
/// The child takes the scissors and taps the marks on the string. The last option is no place to cut.
/// </summary>
public sealed class StringCutting : ToolStep
{
    /// <summary>The flag of the scissors' animator that is set once they are taken.</summary>
    public const string Taken = "firstCorrectAnswer";

    public required ParticleEmitter opp3Sparkle;
    public required ParticleEmitter opp3ScissorParticle;
    public required Animator scissorLoop;
    public required SceneObject fullString;

    /// <summary>The end that stays on the ball.</summary>
    public required SpriteRenderer startString;

    /// <summary>The pieces, which take the place of the whole string for the cutting.</summary>
    public required SpriteRenderer[] stringCuts;

    public override bool FadesOptionsIn => false;

    private IEnumerable<SceneObject> Marks => Places.SkipLast(1);

    public void Opp3FadeOutOption()
    {
        opp3ScissorParticle.Play();
        FadeOutSprite(Game.OptionObject(Game.ansId));
    }

    public override void Invite() => scissorLoop.Enabled = true;

    public override void AfterPrompt() => ShowCuttingView();

    public override void TakeRight(Answer answer)
    {
        scissorLoop.Enabled = false;
        if (firstCorrectAnswer)
        {
            opp3ScissorParticle.Owner.Position = answer.Object.Position;
            return;
        }
        opp3Sparkle.Play();
        scissorLoop.SetBool(Taken, true);
        startString.Enabled = true;
        SetPlacesOpen(true);
        foreach (var mark in Marks)
            FadeInSprite(mark);
    }

    public override void PlayFeedback(Answer answer)
    {
        if (answer.Index > 0)
            ShowCuttingView();
        Game.JumpToSpecificTime(
            Game.HasAllCorrectAnswers
                ? answer.Data.overrideQuestionTimeOnTimeline
                : answer.Data.interactionTimeOnTimeline
        );
    }

    public override void ShowSolution()
    {
        scissorLoop.Enabled = false;
        foreach (var mark in Marks)
            FadeOutSprite(mark);
    }

    private void ShowCuttingView()
    {
        (scissorLoop.Enabled, fullString.Active, startString.Enabled) = (true, false, true);
        foreach (var piece in stringCuts)
            piece.Enabled = true;
    }
}
