using Tembra.Art.Backdrops;
using Tembra.Art.Characters;
using Tembra.Art.Theme;
using Tembra.Engine.UI;

namespace Tembra.App.Core;

/// <summary>
/// The first scene: it makes the objects that last the whole run, and keeps the user company while they start.
/// </summary>
public sealed class StartScene : SceneRecipe
{
    private const float CardWidth = 440;

    private static readonly Vector2 HostsPlace = new(0, -3.9f);

    /// <summary>The same picture with nothing behind it, for a host to show while it waits for the backend.</summary>
    public static SceneRecipe Curtain { get; } = Of("Curtain", () => Dress());

    public override string Name => TembraApp.StartScene;

    public override void Build()
    {
        new SceneObject(nameof(DataController)).Add(new DataController());
        new SceneObject(nameof(CacheManager)).Add(new CacheManager());
        new SceneObject(nameof(TembraGameController)).Add(new TembraGameController());

        var content = new SceneObject(nameof(FetchablesManager));
        var manager = content.Add(new FetchablesManager());
        content.Add(new GameSceneManager());

        (FetchablesManager.Instance ?? manager).loadingBar = Dress();
    }

    private static WaitingCard Dress()
    {
        Setting.Meadow.Build();
        Character.Zuvo.Create().Owner.Position = HostsPlace;
        var card = new WaitingCard
        {
            Width = CardWidth,
            Anchor = Anchor.Center,
            Offset = new(0, -120),
        };
        new SceneObject("Waiting").Add(new Canvas { Children = [card] });
        return card;
    }

    /// <summary>The application's name, over a bar that appears while side-loaded content is taken in.</summary>
    private sealed class WaitingCard : Card, ILoadingBar
    {
        private const float LogoHeight = 100;

        private readonly Paragraph description = new(ILoadingBar.Description) { Visible = false };
        private readonly ProgressBar bar = new() { Visible = false, AlignSelf = Align.Stretch };

        public WaitingCard()
        {
            AlignItems = Align.Center;
            Children =
            [
                new Image(Brand.Logo) { Height = LogoHeight },
                new Paragraph(ILoadingBar.Heading),
                description,
                bar,
            ];
        }

        public void Begin() => (bar.FillAmount, bar.Visible, description.Visible) = (0, true, true);

        public void MoveTo(float fraction) => bar.FillAmount = Math.Max(bar.FillAmount, fraction);

        public void End() => bar.Visible = description.Visible = false;
    }
}
