namespace Tembra.Games.Challenge.Sets.Showcases;

/// <summary>The games whose three options each have a glass that can cover them.</summary>
public abstract class GlassController : ChallengeTapController
{
    /// <summary>The name of an option's glass.</summary>
    public const string GlassChild = "Glass";

    /// <summary>No option is left uncovered.</summary>
    protected const int AllOptions = 99;

    private const double UncoverTime = 0.5;
    private const double CoverTime = 0.2;
    private const double QuickWiggle = 0.3;

    protected abstract SceneObject GlassCase { get; }
    protected abstract SceneObject[] Exhibits { get; }

    public void GlassOff() => GlassCase.Active = false;

    public void StartGlassOff() => FadeEach(Options.Select(GlassOf), 0, UncoverTime);

    /// <summary>The first exhibit makes way for all the others.</summary>
    public void VisibleAllOptions()
    {
        foreach (var (index, exhibit) in Exhibits.Index())
            exhibit.Active = index > 0;
    }

    public void StartGlassOn(int correctans) => Cover(Options.Where((_, index) => index != correctans));

    public override void WiggleOption(SceneObject objToWiggle)
    {
        if (wrongAnsGivenCount < WrongAnswerLimit - 1)
            Wiggles.Shake(objToWiggle, QuickWiggle);
    }

    protected void Cover(IEnumerable<OptionDataContainer> options) => FadeEach(options.Select(GlassOf), 1, CoverTime);

    protected static void MakeOpaque(IEnumerable<SceneObject> things)
    {
        foreach (var thing in things)
            thing.Picture().Alpha = 1;
    }

    private static SceneObject GlassOf(OptionDataContainer option) => option.interactionObject.Part(GlassChild);
}
