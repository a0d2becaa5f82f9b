using Tembra.Art.Speech;

namespace Tembra.App.Hub.Staging;

/// <summary>A scene of the hub, which exists in English and, under the prefix "ESP_", in Spanish.</summary>
public abstract class HubScene(string englishName) : SceneRecipe
{
    public override string Name => Language == Language.Spanish ? "ESP_" + englishName : englishName;

    public override IEnumerable<SceneRecipe> Variants
    {
        get
        {
            var twin = (HubScene)MemberwiseClone();
            twin.Language = Language.Spanish;
            return [this, twin];
        }
    }

    protected Language Language { get; private set; } = Language.English;
}

/// <summary>A screen that its scene builds, and that makes itself the current one when the scene has loaded.</summary>
public abstract class SceneState(UIState state) : BaseState
{
    public override bool IsForChildren => true;

    public override void OnStateEnter()
    {
        base.OnStateEnter();
        uiController?.settingsButton.Active = true;
    }

    protected override void OnEnable()
    {
        if (uiController is { } router)
            router.stateManager.SetUIState(state, this);
        else
            OnStateEnter();
    }
}
