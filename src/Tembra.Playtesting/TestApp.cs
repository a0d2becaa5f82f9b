using Tembra.Engine.Net;
using Tembra.Headless;
using Tembra.Hosting;
using Tembra.Server;
using Tembra.Server.Storage;

namespace Tembra.Playtesting;

/// <summary>
/// The whole application without a window, and a real local backend on loopback, in a temporary data folder.
/// Nothing runs until <see cref="Start"/>, or one of the short ways that call it.
/// </summary>
public sealed class TestApp : TestHost
{
    public const string Password = "test-password";
    public const string SignOnCode = "test-sign-on-code";

    private const int QuickHashing = 1000;

    private readonly Func<BackendOptions, BackendOptions>? adjustBackend;
    private readonly bool withScreens;
    private readonly BackendAccess access;
    private bool started;
    private bool disposed;
    private bool keepsFolder;

    /// <param name="adjustBackend">
    /// Changes the backend's options, as in <c>options => options with { GamesPerZone = 2 }</c>.
    /// </param>
    /// <param name="withScreens">Without them, start-up ends in an empty control-panel scene.</param>
    public TestApp(Func<BackendOptions, BackendOptions>? adjustBackend = null, bool withScreens = true)
        : this(adjustBackend, withScreens, Directory.CreateTempSubdirectory("tembra-").FullName) { }

    /// <param name="folder">Kept when the application ends, as for another process to go on with.</param>
    /// <inheritdoc cref="TestApp(Func{BackendOptions, BackendOptions}, bool)" path="/param[@name='withScreens']"/>
    public TestApp(string folder, bool withScreens = true)
        : this(adjustBackend: null, withScreens, folder) => keepsFolder = true;

    private TestApp(Func<BackendOptions, BackendOptions>? adjustBackend, bool withScreens, string folder)
        : base(folder)
    {
        (this.adjustBackend, this.withScreens) = (adjustBackend, withScreens);
        (Backend, access) = LocalSchool.Start(BackendOptions).GetAwaiter().GetResult();

        Host.Current.Provide<IHttpInterceptor>(Network);
        Host.Current.Provide<IHardware>(new ComputerHardware(folder));
        SceneLoader.Catalog.Add(BuiltScenes.All.Where(scene => withScreens || scene.Name != Constants.CP_SCENE_NAME));
        if (!withScreens)
            SceneLoader.Catalog.Add(SceneRecipe.Of(Constants.CP_SCENE_NAME, () => { }));
    }

    public LocalBackend Backend { get; }

    /// <summary>The backend's database, as in <c>app.Db.Number($"SELECT COUNT(*) FROM sessions")</c>.</summary>
    public Database Db => Backend.Database;

    public TestNetwork Network { get; } = new();

    public DataController Store => dataController;

    /// <summary>The ways from screen to screen, once start-up has reached the control panel.</summary>
    public UIController Router => uiController!;

    /// <summary>What lies over the screens.</summary>
    public OverlayController Overlay => overlayController!;

    /// <summary>The text of every mail that the backend has sent.</summary>
    public string[] Mail => Array.ConvertAll(CommonUtils.GetFiles(Backend.Outbox), File.ReadAllText);

    /// <summary>Loads the start scene, and leaves running it to the test.</summary>
    public void Launch()
    {
        started = true;
        TembraApp.Start(access);
    }

    /// <summary>Runs start-up until the control-panel scene has been loaded.</summary>
    public TestApp Start()
    {
        if (!started)
        {
            Launch();
            RunUntil(() => SceneLoader.Active.Name == Constants.CP_SCENE_NAME);
            Step();
        }
        return this;
    }

    /// <summary>Signs in and stores the sign-in without the screens, which stay where they are.</summary>
    public Teacher SignIn(string email = DemoSchool.TeacherEmail)
    {
        Start();
        var reply = Await(() => new AuthService().Auth(email, Password));
        if (!reply.HasData || reply.payload.user is not { } user)
            throw new InvalidOperationException($"{email} could not sign in: {reply.getError()}");

        Secrets.Set(PlayerPrefsConstants.Token, reply.Data.token);
        Preferences.SetInt(PlayerPrefsConstants.IsLoggedIn, 1);
        Preferences.SetInt(PlayerPrefsConstants.TeacherId, user.id);
        Preferences.SetInt(PlayerPrefsConstants.IsNewUser, 0);
        Preferences.SetString($"{user.id}_EULAVersion", Constants.current_EULA_Version);
        Preferences.Save();
        StoredSignIn.Resume(user, reply.Data.token);
        return user;
    }

    /// <summary>Makes a child the one who plays, with the teacher signed in unless somebody already is.</summary>
    public Child PlayAs(int childId = DemoSchool.EnglishChildId)
    {
        var user = Start().Store.user ?? SignIn();
        var child =
            user.getChild(childId) ?? throw new InvalidOperationException($"{user.email} has no child {childId}.");
        Store.BeginPlay(child.id);
        return child;
    }

    /// <summary>
    /// Ends this run, and gives a new one, not yet started, on the same data folder and at the same time of day.
    /// </summary>
    /// <param name="meanwhile">Is given the data folder while nothing has it open.</param>
    public TestApp Restart(Action<string>? meanwhile = null)
    {
        keepsFolder = true;
        Dispose();
        meanwhile?.Invoke(DataFolder);
        return new TestApp(adjustBackend, withScreens, DataFolder) { WallClock = { Now = WallClock.Now } };
    }

    public override void Dispose()
    {
        if (disposed)
            return;

        disposed = true;
        try
        {
            base.Dispose();
        }
        finally
        {
            Task.Run(() => Backend.DisposeAsync().AsTask()).Wait();
            if (!keepsFolder)
                Directory.Delete(DataFolder, recursive: true);
        }
    }

    private BackendOptions BackendOptions()
    {
        var options = LocalSchool.Options(DataFolder, HostSettings.Load(DataFolder)) with
        {
            DemoPassword = Password,
            DemoSignOnCode = SignOnCode,
            PasswordIterations = QuickHashing,
            Time = WallClock,
        };
        options = adjustBackend?.Invoke(options) ?? options;
        StockWardrobeIcons(options);
        return options;
    }

    /// <summary>As on a device that has run before, so that their downloads do not run through every test.</summary>
    private static void StockWardrobeIcons(BackendOptions options)
    {
        Directory.CreateDirectory(Constants.appDataPath);
        foreach (var icon in options.Wardrobe.SelectMany(category => category.Styles).Select(style => style.Icon))
        {
            if (icon is not null)
                File.WriteAllBytes(Constants.appDataPath + icon.Name, icon.Draw());
        }
    }
}
