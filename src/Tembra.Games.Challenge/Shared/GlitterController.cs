namespace Tembra.Games.Challenge.Shared;

/// <summary>The tap games in which a right answer glitters until the timeline puts it out.</summary>
public abstract class GlitterController : ChallengeController
{
    /// <summary>Makes each option's mark glitter, until the praise is over. Call it once the options are staged.</summary>
    public void Dress(Stage stage)
    {
        foreach (var option in stage.Rounds[0].Options)
            Fx.Twinkle.CreateHidden(option.Object.Children[0]).Owner.Active = true;
        stage.Every(round => round.Correct.After).Signal(deactivateParticleeffect);
    }

    public void deactivateParticleeffect()
    {
        foreach (var option in Options.Where(option => option.IsCorrect))
            option.interactionObject.Children[0].Active = false;
    }

    protected override void OnCorrect(Answer answer) => answer.Object.Children[0].Active = true;
}
