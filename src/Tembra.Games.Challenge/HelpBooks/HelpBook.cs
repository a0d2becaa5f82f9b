namespace Tembra.Games.Challenge.HelpBooks;

/// <summary>The book of a <see cref="HelpBookController"/>. It answers taps and Enter only while the options do.</summary>
public abstract class HelpBook : Tappable
{
    public override bool IsOpen => StaticGameValues.CanClickGameOptions;

    protected override void Act() => World.Find<HelpBookController>()!.BookInteractionDone();
}
