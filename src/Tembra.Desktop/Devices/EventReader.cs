/*
 * Empties SDL's event queue and passes each event on to the input queue, speakers, window or
 * another receiver, with pointer positions turned into stage pixels. ReadAll is the usual path:
 * Take polls, Read sorts. A second path, Watch, is called by SDL itself as events arise, and can
 * have a frame shown while a poll is stuck in a drag or resize. The two share isWaitingForSystem,
 * which tells Watch whether such a frame may start. Dispose has to run before the reader is
 * dropped, as SDL holds a pointer to it.
 */
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Tembra.Desktop.Display;
using static SDL.SDL_EventType;

namespace Tembra.Desktop.Devices;

/// <summary>Hands the window's events to the engine, in stage pixels.</summary>
internal sealed unsafe class EventReader : IDisposable
{
    private readonly Window window;
    private readonly Speakers speakers;
    private readonly InputQueue input;
    private readonly Action whileHeld;
    /// <summary>
    /// Carries this object through SDL as a plain pointer, and must stay allocated for as long as
    /// the watch is registered. It is not readonly because Dispose changes the struct.
    /// </summary>
    private GCHandle<EventReader> self;

    /// <summary>Only then is no frame under way.</summary>
    private bool isWaitingForSystem;

    /// <param name="whileHeld">
    /// Called again and again while somebody drags or resizes the window, since some systems hand over no event until
    /// it is let go.
    /// </param>
    public EventReader(Window window, Speakers speakers, InputQueue input, Action whileHeld)
    {
        (this.window, this.speakers, this.input, this.whileHeld) = (window, speakers, input, whileHeld);
        // The fields and the handle come first, since Watch can be called as soon as it is
        // registered.
        self = new GCHandle<EventReader>(this);
        SDL_AddEventWatch(&Watch, GCHandle<EventReader>.ToIntPtr(self));
    }

    private Vector2 WindowSize => new(window.PixelSize.Width, window.PixelSize.Height);

    /// <summary>False once the application has been asked to end.</summary>
    public bool ReadAll()
    {
        SDL_Event next;
        while (Take(&next))
        {
            // Events queued behind the quit stay unread.
            if (next.Type == SDL_EVENT_QUIT)
                return false;
            Read(next);
        }
        return true;
    }

    public void Dispose()
    {
        // SDL finds the watch by the same pair of callback and pointer that was added. It goes
        // before the handle, or a late event would reach a freed one.
        SDL_RemoveEventWatch(&Watch, GCHandle<EventReader>.ToIntPtr(self));
        self.Dispose();
    }

    /// <summary>
    /// Sees each event as it arises. A held window is one that SDL wants painted while no event is handed over.
    /// </summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static SDLBool Watch(nint reader, SDL_Event* e)
    {
        if (e->Type == SDL_EVENT_WINDOW_EXPOSED)
            GCHandle<EventReader>.FromIntPtr(reader).Target.ShowHeldWindow();
        return true;
    }

    private static long FingerOf(in SDL_TouchFingerEvent touch) => (long)touch.fingerID;

    private bool Take(SDL_Event* next)
    {
        // Raised only around the poll, because that is where a system's own drag loop holds the
        // thread. An exposure that arises elsewhere, perhaps in the middle of a frame, is left to
        // the queue.
        isWaitingForSystem = true;
        var isTaken = SDL_PollEvent(next);
        isWaitingForSystem = false;
        return isTaken;
    }

    private void ShowHeldWindow()
    {
        if (!isWaitingForSystem)
            return;
        // Lowered while the frame is made, so that an exposure raised by the frame itself does not
        // start another inside it. It is raised again afterwards because the poll is still
        // running, and the same drag may need more frames.
        isWaitingForSystem = false;
        Screen.Invalidate();

        // An exception that reached SDL would end the process.
        Log.Guard(whileHeld);
        isWaitingForSystem = true;
    }

    private void Read(in SDL_Event e)
    {
        // csharpier-ignore
        switch (e.Type)
        {
            case SDL_EVENT_MOUSE_BUTTON_DOWN when e.button.Button == SDLButton.SDL_BUTTON_LEFT:
                input.PointerDown(FromMouse(e.button.x, e.button.y)); break;
            case SDL_EVENT_MOUSE_BUTTON_UP when e.button.Button == SDLButton.SDL_BUTTON_LEFT:
                input.PointerUp(FromMouse(e.button.x, e.button.y)); break;
            case SDL_EVENT_MOUSE_MOTION:
                input.PointerMove(FromMouse(e.motion.x, e.motion.y)); break;
            case SDL_EVENT_MOUSE_WHEEL:
                input.Wheel(new Vector2(e.wheel.x, e.wheel.y)); break;
            case SDL_EVENT_FINGER_DOWN:
                input.PointerDown(FromTouch(e.tfinger), FingerOf(e.tfinger)); break;
            case SDL_EVENT_FINGER_MOTION:
                input.PointerMove(FromTouch(e.tfinger), FingerOf(e.tfinger)); break;
            case SDL_EVENT_FINGER_UP:
                input.PointerUp(FromTouch(e.tfinger), FingerOf(e.tfinger)); break;
            case SDL_EVENT_FINGER_CANCELED:
                input.PointerTakenBack(FingerOf(e.tfinger)); break;
            case SDL_EVENT_KEY_DOWN:
                input.KeyDown(KeyMap.Of(e.key.key)); break;
            case SDL_EVENT_KEY_UP:
                input.KeyUp(KeyMap.Of(e.key.key)); break;
            case SDL_EVENT_TEXT_INPUT:
                input.Text(e.text.GetText() ?? ""); break;
            case SDL_EVENT_WINDOW_FOCUS_LOST:
                // Keys and buttons let go while another window has the focus may send no event
                // here, so they are released now.
                input.ReleaseAll(); WindowFocus.Current.Report(gained: false); break;
            case SDL_EVENT_WINDOW_FOCUS_GAINED:
                WindowFocus.Current.Report(gained: true); break;
            case SDL_EVENT_WINDOW_EXPOSED or SDL_EVENT_WINDOW_PIXEL_SIZE_CHANGED:
                Screen.Invalidate(); break;
            case SDL_EVENT_AUDIO_DEVICE_ADDED when !e.adevice.recording:
                speakers.OnDeviceAdded(); break;
            case SDL_EVENT_AUDIO_DEVICE_REMOVED when !e.adevice.recording:
                speakers.OnDeviceRemoved(); break;
            case SDL_EVENT_DISPLAY_USABLE_BOUNDS_CHANGED
                or SDL_EVENT_DISPLAY_CURRENT_MODE_CHANGED
                or SDL_EVENT_DISPLAY_REMOVED:
                window.FitDisplay(); break;
            case SDL_EVENT_DROP_FILE:
                DeliverLink(PtrToStringUTF8(e.drop.data)); break;
        }
    }

    /// <summary>macOS hands a running application its links as if they were dropped files.</summary>
    private static void DeliverLink(string? dropped)
    {
        // A null or relative text fails to parse, and a file that really was dropped is refused as
        // a file URI.
        if (Uri.TryCreate(dropped, UriKind.Absolute, out var link) && !link.IsFile)
            LaunchLinks.Current.Deliver(dropped);
    }

    /// <summary>
    /// SDL gives the mouse in window units: at a density of 2, (100, 50) is pixel (200, 100).
    /// </summary>
    private Vector2 FromMouse(float x, float y) => ToStage(new Vector2(x, y) * window.Density);

    /// <summary>
    /// Touches come as fractions of the window: (0.5, 0.5) in 1600 by 900 pixels is (800, 450).
    /// </summary>
    private Vector2 FromTouch(in SDL_TouchFingerEvent touch) => ToStage(new Vector2(touch.x, touch.y) * WindowSize);

    private Vector2 ToStage(Vector2 pixel) => new Viewport(WindowSize.X, WindowSize.Y).ToStage(pixel);
}
